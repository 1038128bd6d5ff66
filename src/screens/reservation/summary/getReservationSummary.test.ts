import type { Reservation } from '@/store/models/resources';
import { getReservationSummary } from './getReservationSummary';

const reservation = {
  campgroundInfo: { name: 'Juniper Bend' },
  campgroundAccommodationInfo: { name: 'Cabin', description: 'With a stove' },
  startDate: '2024-10-06',
  endDate: '2024-10-08',
  phone: '5415550123',
  arrival: 'late',
  lost: 'x',
  pets: 0,
  pricingInformation: { guestCount: 2 },
} as Partial<Reservation>;

const field = (name: string, more: object = {}) => ({ name, type: 'string', label: name, ...more });
const step = (name: string, children: object[], more: object = {}) => ({
  name,
  type: 'group',
  label: name,
  children,
  ...more,
});
const options = [{ name: 'After 3 pm', value: 'late' }];

const summarise = (...steps: object[]) =>
  getReservationSummary({ ...reservation, informationFields: steps as Reservation['informationFields'] })
    .slice(1)
    .map(({ id, children }) => [id, ...children.map(({ label, value }) => [label, value])]);

test('every kind of field shows its own way', () => {
  const fields = [
    field('stay', { type: 'date' }),
    field('site', { type: 'accommodation' }),
    field('phone', { type: 'phone', value: 'by text' }),
    field('arrival', { type: 'select', options }),
    field('lost', { type: 'select', options }),
    field('pets', { value: 'none' }),
    field('pricingInformation.guestCount'),
  ];
  expect(summarise(step('all', fields))).toEqual([
    [
      'all',
      ['stay', '10/06/2024 - 10/08/2024'],
      ['Cabin', 'With a stove'],
      ['phone', '(541) 555-0123'],
      ['phone', 'by text'],
      ['arrival', 'After 3 pm'],
      ['lost', undefined],
      ['pricingInformation.guestCount', '2'],
    ],
  ]);
});

test('groups are sections; the payment and what does not apply are left out', () => {
  const inner = step('inner', [field('arrival')]);
  const isLate = { dependsOn: { arrival: { inclusion: { within: ['late'] } } } };
  const isEarly = { dependsOn: { arrival: { inclusion: { within: ['early'] } } } };
  const sections = summarise(
    step('payment', [field('arrival')]),
    step('split', [inner, field('arrival')]),
    step('shown', [], isLate),
    step('hidden', [], isEarly),
    field('flat'),
  );
  expect(sections).toEqual([['inner', ['arrival', 'late']], ['arrival'], ['shown']]);
});

test('without steps there is the campground', () => {
  expect(getReservationSummary({}).map(({ id }) => id)).toEqual(['campground']);
});
