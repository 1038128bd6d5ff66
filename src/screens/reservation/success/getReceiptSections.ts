import type { Reservation } from '@/store/models/resources';
import { countOf } from '../checkout/getDetailGroups';

export interface ReceiptEntry {
  label?: string;
  value?: string | null;
}

export interface ReceiptSection {
  title: string;
  entries: ReceiptEntry[];
}

const toEntries = (values: (string | null | undefined)[]): ReceiptEntry[] =>
  values.filter(Boolean).map((value) => ({ value }));

/** The details of a booked stay, group by group. */
export function getReceiptSections(reservation: Partial<Reservation>): ReceiptSection[] {
  const { campgroundInfo, campgroundAccommodationInfo, startDate, endDate, name, email, phone } = reservation;
  const { adultCount, childCount, guestCount, petCount, vehicleCount } = reservation.pricingInformation ?? {};
  const site = [campgroundAccommodationInfo?.name, campgroundAccommodationInfo?.category];
  const guests = [
    countOf(adultCount, 'adults'),
    countOf(childCount, 'children'),
    countOf(guestCount, 'guests'),
    countOf(petCount, 'pets'),
    countOf(vehicleCount, 'vehicles'),
  ];
  return [
    { title: 'reservation reference id', entries: toEntries([reservation.confirmationCode]) },
    {
      title: 'dates of stay',
      entries: [
        { label: 'Check in:', value: startDate },
        { label: 'Check out:', value: endDate },
      ],
    },
    {
      title: 'booking details',
      entries: toEntries([campgroundInfo?.name, site.filter(Boolean).join(', ')]),
    },
    { title: 'customer details', entries: toEntries([name, email, phone]) },
    { title: 'guest details', entries: toEntries(guests) },
    { title: 'cancellation policy', entries: toEntries([reservation.cancellationDescription]) },
  ];
}
