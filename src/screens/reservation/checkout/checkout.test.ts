import type { Reservation, ReservationItem } from '@/store/models/resources';
import { getReceiptSections } from '../success/getReceiptSections';
import { getChargeRows } from './getChargeRows';
import { getDetailGroups } from './getDetailGroups';

const itemOf = (id: string) => ({ id }) as ReservationItem;

test('charges of an unknown kind stand before the taxes', () => {
  const items = {
    tax: [itemOf('tax')],
    petFee: [itemOf('pets')],
    bookingFee: [itemOf('fee 1'), itemOf('fee 2')],
    rateCharge: [itemOf('rate')],
  };
  expect(getChargeRows(items).map(({ id }) => id)).toEqual(['rate', 'fee 1', 'fee 2', 'pets', 'tax']);
  expect(getChargeRows()).toEqual([]);
});

const linesOf = (reservation: Partial<Reservation>) =>
  Object.fromEntries(getDetailGroups(reservation).map(({ title, items }) => [title, items]));

test('the details name what there is', () => {
  const stay = { startDate: '2024-07-04', endDate: '2024-07-06' };
  const full = linesOf({ ...stay, pricingInformation: { guestCount: 1, adultCount: 1, vehicleCount: 1 } });
  expect(full).toMatchObject({
    Dates: ['7/04/24 - 7/06/24'],
    Guests: ['1 guest', '1 adults'],
    Vehicles: ['1 vehicles'],
  });
  expect(linesOf({ startDate: '2024-07-04', pricingInformation: { petCount: 0 } })).toEqual({
    Dates: ['7/04/24'],
    Site: [],
    Guests: [],
    'Primary Contact': [],
  });
  expect(linesOf({}).Dates).toEqual([]);
});

test.each([
  [{ name: 'Cabin', category: 'Standard' }, ['Cabin, Standard']],
  [{ name: 'Cabin' }, ['Cabin']],
  [undefined, []],
])('the receipt names the site %j', (campgroundAccommodationInfo, expected) => {
  const sections = getReceiptSections({ campgroundAccommodationInfo });
  const booking = sections.find(({ title }) => title === 'booking details');
  expect(booking?.entries.map(({ value }) => value)).toEqual(expected);
});
