import { getPlaceNotes } from './getPlaceNotes';
import { getPriceLines } from './getPriceLines';
import type { PlaceDetails } from './useCampground';

const describeLines = (place: PlaceDetails) =>
  getPriceLines(place).map(({ price, purpose }) => `${price} ${purpose}`);

test.each<[string, PlaceDetails, string[]]>([
  [
    'a dump station',
    { type: 'dumpStations', registeredPrice: '10.00', unregisteredPrice: '15.50' },
    ['$10 for Guests', '$15.50 for Unregistered Guests'],
  ],
  [
    'one that is free for others',
    { type: 'dumpStations', registeredPrice: '10.00', unregisteredPrice: '0.00' },
    ['$10 for Guests'],
  ],
  ['a water station', { type: 'waterStations', priceLow: '2.00', priceHigh: '5.50' }, ['$2 - $5.50 fee']],
  ['one with its highest price alone', { type: 'waterStations', priceHigh: '3.00' }, ['$3 fee']],
  ['one with a word for a price', { type: 'waterStations', priceLow: 'donation' }, []],
  ['a campground', { type: 'campgrounds', priceLow: '20.00' }, []],
])('the prices of %s', (_, place, lines) => {
  expect(describeLines(place)).toEqual(lines);
});

const campground: PlaceDetails = { type: 'campgrounds', category: 'established' };
const page = { isStation: false, isOvernight: false };

test.each<[string, PlaceDetails, Parameters<typeof getPlaceNotes>[1], string[]]>([
  [
    'a dump station leaves out what only campgrounds have',
    { type: 'dumpStations', feeInfo: 'Ask.' },
    { locationType: 'dump_station', isStation: true, isOvernight: false },
    ['DUMP STATION'],
  ],
  [
    'overnight parking',
    { ...campground, category: 'overnight_parking', free: true, feeInfo: 'Free.' },
    { ...page, isOvernight: true },
    ['Overnight parking', 'Fee Info'],
  ],
  ['free established camping', { ...campground, free: true }, page, ['Free established camping']],
  [
    'the same with bookings',
    { ...campground, free: true, bookable: true, reservationInfo: 'x' },
    page,
    ['Reservation Info'],
  ],
])('%s', (_, place, type, titles) => {
  expect(getPlaceNotes(place, type).map(({ title }) => title)).toEqual(titles);
});
