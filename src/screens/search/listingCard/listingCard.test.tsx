import { act, fireEvent, screen } from '@testing-library/react';
import { FakeApi } from '@/actions/testing/FakeApi';
import { quarvelModelInstance } from '@/api/clients';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import type { ListedPlace } from '@/map/search/listedPlace';
import { NavigationService } from '@/navigation/NavigationService';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { getPriceText } from './PricePerNight';
import { SearchListCard } from './SearchListCard';

test.each([
  ['0.00', undefined, '$0'],
  ['0.00', '0.00', undefined],
  ['0.00', '25.00', '$25'],
  ['25.00', '0.00', '$25'],
  ['10.00', '10.00', '$10'],
  ['10.50', '20.00', '$10.50 - $20'],
  [null, '12.50', '$12.50'],
  ['', null, undefined],
  [8, 50, '$8 - $50'],
])('prices %s and %s read %s', (priceLow, priceHigh, text) => {
  expect(getPriceText({ priceLow, priceHigh })).toBe(text);
});

const row: ListedPlace = {
  id: '9',
  type: 'locationSearchResults',
  locationId: '12',
  locationType: 'campground',
  name: 'Loon Landing',
  regionName: 'Minnesota',
  rating: 4.5,
  reviewsCount: 1,
  priceLow: '10.00',
};

test.each<[string, Partial<ListedPlace>, string[], string[]]>([
  ['a campground', {}, ['Loon Landing', 'Minnesota', '1 Review', '$10'], ['Be the first to review!']],
  ['an unrated one', { rating: 0 }, ['Be the first to review!'], ['1 Review']],
  ['a water station', { pinType: 'water' }, ['Minnesota'], ['1 Review', '$10']],
  ['overnight parking', { pinType: 'overnight_parking' }, ['1 Review', '$10'], []],
  [
    'one that can be booked and scanned',
    { bookingMethod: 'instant', eligibleForScanning: true, availabilityLabel: 'unknown_availability' },
    ['Instant Book', 'Unknown Availability'],
    ['Quarvel Alerts'],
  ],
  [
    'one with an unknown way to book',
    { bookingMethod: 'fax', firstComeFirstServe: true },
    ['First Come First Served'],
    [],
  ],
  [
    'a saved campground',
    { type: 'campgrounds', city: 'Ely', administrativeArea: 'Superior Forest', firstComeFirstServe: true },
    ['Ely, Superior Forest'],
    ['First Come First Served'],
  ],
])('the card of %s', (_name, fields, shown, missing) => {
  renderKit(<SearchListCard target={{ ...row, ...fields }} showCity />);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

test('a press opens the place, unless the device is offline without a database', async () => {
  quarvelModelInstance.defaults.adapter = new FakeApi().adapter;
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const { store } = renderKit(<SearchListCard target={row} searchList />);
  act(() => setReachable(store, true));
  fireEvent.click(screen.getByTestId('SearchListCard'));
  expect(event).toHaveBeenCalledWith('map_list_click', row);
  expect(navigate).toHaveBeenCalledWith(
    'MainCampgroundDetails',
    expect.objectContaining({ campgroundId: '12', locationType: 'campground', fromSearch: true }),
  );
  navigate.mockClear();
  act(() => setReachable(store, false));
  // A second press right after the first would not count.
  await pause(300);
  fireEvent.click(screen.getByTestId('SearchListCard'));
  expect(navigate).not.toHaveBeenCalled();
});
