import type { PlaceDetails } from '../details/useCampground';
import { dayStatus } from './dayStatus';
import { isCampgroundAvailable } from './isCampgroundAvailable';

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 4, 31, 23, 30) }));
afterEach(() => jest.useRealTimers());

const full = ['2027-06-12', '2027-06-20'];

type DateText = string | null | undefined;

test.each<[DateText, DateText, string[] | undefined, string | undefined, boolean | undefined]>([
  ['2027-06-10', '2027-06-12', full, undefined, true],
  ['2027-06-12', '2027-06-13', full, undefined, false],
  ['2027-06-10', '2027-06-15', full, undefined, false],
  ['2027-06-10', '2027-06-12', [], undefined, true],
  ['2027-06-10', '2027-06-12', undefined, undefined, undefined],
  ['2027-06-10', '2027-06-10', full, undefined, undefined],
  ['2027-06-12', '2027-06-10', full, undefined, undefined],
  ['2027-06-10', '', full, undefined, undefined],
  [null, '2027-06-12', full, undefined, undefined],
  ['2027-08-30', '2027-09-01', [], '2027-09-01', true],
  ['2027-08-30', '2027-09-02', [], '2027-09-01', undefined],
  // Three months from the last of May.
  ['2027-08-30', '2027-08-31', [], undefined, true],
  ['2027-08-30', '2027-09-01', [], undefined, undefined],
])(
  'from %s to %s with the full nights %j and the horizon %s: %s',
  (start, end, blockedDates, horizon, expected) => {
    const campground = { blockedDates, availabilityHorizonEndDate: horizon };
    expect(isCampgroundAvailable(start, end, campground)).toBe(expected);
  },
);

const known: PlaceDetails = {
  blockedDates: full,
  availabilityHorizonEndDate: '2027-09-01',
  eligibleForAvailability: true,
};

test.each<[string | undefined, PlaceDetails | undefined, string]>([
  ['2027-06-12', { ...known, eligibleForScanning: true }, 'scannable'],
  ['2027-06-12', known, 'unavailable'],
  ['2027-08-31', known, 'available'],
  ['2027-08-31', { availabilityHorizonEndDate: '2027-09-01' }, 'available'],
  ['2027-09-01', known, 'default'],
  ['2027-09-01', { ...known, eligibleForAvailability: false }, 'disabled'],
  ['2027-06-11', undefined, 'disabled'],
  [undefined, known, 'disabled'],
])('the night of %s at %j is %s', (dateString, campground, expected) => {
  expect(dayStatus({ dateString, campground })).toBe(expected);
  expect(dayStatus({ dateString, campground, datePickerState: 'disabled' })).toBe('disabled');
});
