import type { Reservation } from '@/store/models/resources';
import { formatStay } from '../formatDay';

export interface DetailGroup {
  title: string;
  items: string[];
  /** The step on which it was entered. */
  stepName: string;
  largerBody?: boolean;
}

const isText = (text: unknown): text is string => Boolean(text);

/** "2 adults", or nothing for none. */
export const countOf = (count: unknown, noun: string) => (Number(count) ? `${count} ${noun}` : undefined);

/** What a camper has entered, to look over before paying. */
export function getDetailGroups(reservation: Partial<Reservation>): DetailGroup[] {
  const { startDate, endDate, campgroundAccommodationInfo, name, email, phone } = reservation;
  const { guestCount, adultCount, childCount, petCount, vehicleCount } = reservation.pricingInformation ?? {};
  const guests = [
    countOf(guestCount, Number(guestCount) === 1 ? 'guest' : 'guests'),
    countOf(adultCount, 'adults'),
    countOf(childCount, 'children'),
    countOf(petCount, 'pets'),
  ];
  const vehicles = countOf(vehicleCount, 'vehicles');
  const groups: (Omit<DetailGroup, 'items'> & { items: unknown[] })[] = [
    {
      title: 'Dates',
      items: [formatStay(startDate, endDate, 'M/dd/yy')],
      stepName: 'datesAndSiteType',
      largerBody: true,
    },
    { title: 'Site', items: [campgroundAccommodationInfo?.name], stepName: 'datesAndSiteType' },
    { title: 'Guests', items: guests, stepName: 'guests' },
    ...(vehicles ? [{ title: 'Vehicles', items: [vehicles], stepName: 'vehicleInformation' }] : []),
    { title: 'Primary Contact', items: [name, email, phone], stepName: 'guests' },
  ];
  return groups.map((group) => ({ ...group, items: group.items.filter(isText) }));
}
