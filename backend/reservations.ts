import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import type { Database } from './database';
import type { AnyResource, Place } from './types';

const FEE_RATE = 0.08;
const TAX_RATE = 0.06;

const money = (amount: number) => amount.toFixed(2);

const siteNames: Record<string, string> = {
  tent: 'Tent Site',
  rv: 'RV Site with Hookups',
  cabin: 'Cabin',
  yurt: 'Yurt',
  group: 'Group Site',
  horse: 'Equestrian Site',
  'tent-cabin': 'Tent Cabin',
};

interface Site {
  id: string;
  name: string;
  nightly: number;
}

export function sitesOf(place: Place): Site[] {
  const [low, high] = [Number(place.priceLow) || 20, Number(place.priceHigh) || 30];
  const kinds = place.accommodationTypes;
  return kinds.map((kind, index) => ({
    id: `${Number(place.id) * 10 + index}`,
    name: siteNames[kind] ?? kind,
    nightly: low + (high - low) * (kinds.length > 1 ? index / (kinds.length - 1) : 0),
  }));
}

const required = (message: string) => ({ presence: { allowEmpty: false, message } });

function datesAndSite(place: Place, withSites: boolean) {
  const date = {
    name: 'startDate',
    type: 'date',
    label: 'Dates',
    constraints: required('^Please choose your dates'),
  };
  const site = {
    name: 'campgroundAccommodationId',
    type: 'accommodation',
    label: 'Site',
    constraints: required('^Please choose a site'),
    options: sitesOf(place).map(({ id, name, nightly }) => ({
      id,
      name,
      price: `$${money(nightly)}`,
      description: 'Level, with a picnic table and a fire ring.',
      amenities: [
        { name: 'Surface', value: 'Gravel' },
        { name: 'Guests', value: 'Up to 6' },
        { name: 'Shade', value: 'Partial' },
      ],
    })),
  };
  return {
    name: 'datesAndSiteType',
    type: 'group',
    label: 'Select date and site',
    children: withSites ? [date, site] : [date],
  };
}

const counter = (name: string, label: string, min: number, max: number) => ({
  name: `pricingInformation.${name}`,
  type: 'stepper',
  label,
  constraints: { numericality: { greaterThanOrEqualTo: min, lessThanOrEqualTo: max } },
});

const laterSteps = [
  {
    name: 'guests',
    type: 'group',
    label: 'Guests',
    children: [
      counter('guestCount', 'Guests', 1, 6),
      { name: 'name', type: 'string', label: 'Full Name', constraints: required('^Please enter your name') },
      { name: 'email', type: 'email', label: 'Email', constraints: required('^Please enter your email') },
      {
        name: 'phone',
        type: 'phone',
        label: 'Phone',
        constraints: required('^Please enter your phone number'),
      },
    ],
  },
  {
    name: 'vehicleInformation',
    type: 'group',
    label: 'Vehicles',
    children: [counter('vehicleCount', 'Vehicles', 0, 2)],
  },
  {
    name: 'checkout',
    type: 'group',
    label: 'Confirm and Pay',
    children: [{ name: 'summary', type: 'summary', label: 'Summary' }],
  },
];

/** Brings steps, price lines and totals in step with what has been chosen. */
export function updateReservation(db: Database, reservation: AnyResource): void {
  const place = db.places.get(String(reservation.campgroundId)) as Place;
  const [start, end] = [String(reservation.startDate ?? ''), String(reservation.endDate ?? '')];
  const nights = start && end ? differenceInCalendarDays(end, start) : 0;
  const site = sitesOf(place).find(({ id }) => id === reservation.campgroundAccommodationId);
  const first = datesAndSite(place, nights > 0);
  reservation.informationFields = nights > 0 && site ? [first, ...laterSteps] : [first];
  reservation.campgroundInfo = { name: place.name };
  reservation.campgroundAccommodationInfo = site ? { name: site.name } : null;

  const items = db.other('reservation-items');
  items.deleteWhere((item) => item.reservationId === reservation.id);
  const rate = site ? site.nightly * nights : 0;
  const lines: [category: string, description: string, amount: number][] = [
    ['rate_charge', `${nights} ${nights === 1 ? 'night' : 'nights'}`, rate],
    ['booking_fee', 'Booking fee', rate * FEE_RATE],
    ['tax', 'Taxes', rate * TAX_RATE],
  ];
  const amounts = lines.map(([, , amount]) => Math.round(amount * 100) / 100);
  reservation.subtotal = money(rate);
  reservation.total = money(amounts.reduce((sum, amount) => sum + amount, 0));
  if (rate === 0) return;
  lines.forEach(([category, description], index) => {
    const amount = money(amounts[index] as number);
    const id = db.nextId();
    items.put({
      id,
      type: 'reservation-items',
      reservationId: reservation.id,
      category,
      description,
      amount,
      formattedAmount: `$${amount}`,
    });
  });
}
