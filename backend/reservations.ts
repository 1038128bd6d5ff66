import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import type { Database } from './database';
import type { AnyResource, Place } from './types';

const FEE_PERCENT = 8;
const TAX_PERCENT = 6;
const LONG_STAY_PERCENT = 10;
const LONG_STAY_NIGHTS = 3;

// All amounts are whole cents.
const money = (cents: number) => (cents / 100).toFixed(2);
const percentOf = (cents: number, percent: number) => Math.round((cents * percent) / 100);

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
  nightlyCents: number;
}

export function sitesOf(place: Place): Site[] {
  const [low, high] = [Number(place.priceLow) || 20, Number(place.priceHigh) || 30];
  const kinds = place.accommodationTypes;
  return kinds.map((kind, index) => ({
    id: `${Number(place.id) * 10 + index}`,
    name: siteNames[kind] ?? kind,
    nightlyCents: Math.round(
      100 * (low + (high - low) * (kinds.length > 1 ? index / (kinds.length - 1) : 0)),
    ),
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
    options: sitesOf(place).map(({ id, name, nightlyCents }) => ({
      id,
      name,
      price: `$${money(nightlyCents)}`,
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
    children: [
      counter('vehicleCount', 'Vehicles', 0, 2),
      {
        name: 'arrivalTime',
        type: 'select',
        label: 'Arrival Time',
        placeholder: 'Choose a time',
        options: [
          { name: 'Before 3 pm', value: 'early' },
          { name: 'After 3 pm', value: 'late' },
        ],
      },
    ],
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
  reservation.campgroundAccommodationInfo = site
    ? { name: site.name, description: 'Level, with a picnic table and a fire ring.', category: 'Standard' }
    : null;

  const items = db.other('reservation-items');
  items.deleteWhere((item) => item.reservationId === reservation.id);
  const rate = site ? site.nightlyCents * nights : 0;
  const discount = nights >= LONG_STAY_NIGHTS ? percentOf(rate, LONG_STAY_PERCENT) : 0;
  const lines: [category: string, description: string, cents: number][] = [
    ['rate_charge', `${nights} ${nights === 1 ? 'night' : 'nights'}`, rate],
    ['discount', 'Long stay discount', -discount],
    ['booking_fee', 'Booking fee', percentOf(rate - discount, FEE_PERCENT)],
    ['tax', 'Taxes', percentOf(rate - discount, TAX_PERCENT)],
  ];
  reservation.subtotal = money(rate - discount);
  reservation.total = money(lines.reduce((sum, [, , cents]) => sum + cents, 0));
  for (const [category, description, cents] of lines) {
    if (cents === 0) continue;
    const id = db.nextId();
    items.put({
      id,
      type: 'reservation-items',
      reservationId: reservation.id,
      category,
      description,
      amount: money(cents),
      formattedAmount: `${cents < 0 ? '-' : ''}$${money(Math.abs(cents))}`,
    });
  }
}
