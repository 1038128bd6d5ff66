/*
 * Checks when `useFieldReportCheck` asks for the campground at the camper's position and when it
 * opens a report on it. A small component runs the hook and hands its callback out, and the tests
 * then change the store and call it directly. Navigation, the lookup and the fetch of reports are
 * mocked, while the store and the opening of the report are real.
 */
import { act } from '@testing-library/react';
import { session } from '@/actions/testing/createTestStore';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { defaultGeoPosition, updateGeolocationStatus } from '@/map/geolocation/geolocationSlice';
import { updateModelsById } from '@/store/models/modelActions';
import { setSession } from '@/store/session/sessionSlice';
import { useFieldReportCheck } from './useFieldReportCheck';

const mockNavigation = { isFocused: jest.fn(), navigate: jest.fn() };
// Jest lifts these calls above the imports and lets a factory name outside variables only if they
// start with "mock". They are read inside functions, so after they have been assigned.
jest.mock('@/navigation/useSafeNavigation', () => ({ useSafeNavigation: () => mockNavigation }));

const mockLookUp = jest.fn();
jest.mock('@/map/search/lookups', () => ({
  // Stands in for a thunk creator: the lookup is recorded when the thunk is dispatched, not when
  // it is created.
  getAtCampground:
    (...at: number[]) =>
    () =>
      mockLookUp(...at),
}));

const mockGetReports = jest.fn();
jest.mock('@/actions/fetch', () => ({ getUserNetworkReports: () => mockGetReports }));

let check: () => Promise<void>;
function Search() {
  // Reassigned on each render, so a test that calls `check` after a store change gets the callback
  // that knows of it.
  check = useFieldReportCheck().checkAtCampground;
  return null;
}

const campground = { locationId: '5', locationType: 'campground' };
const coords = { ...defaultGeoPosition.coords, latitude: 44, longitude: -121 };

function openSearch() {
  const { store } = renderKit(<Search />);
  act(() => {
    setReachable(store, true);
    store.dispatch(updateGeolocationStatus({ ...defaultGeoPosition, coords }));
  });
  return store;
}

beforeEach(() => {
  // This clears the recorded calls but keeps implementations, so the defaults that single cases
  // replace are set again below.
  jest.clearAllMocks();
  mockNavigation.isFocused.mockReturnValue(true);
  mockLookUp.mockResolvedValue(campground);
});

test('asks once it can, and only once', async () => {
  const { store } = renderKit(<Search />);
  // Offline at first, then without a position: neither attempt may use up the one question that
  // the hook allows itself.
  await check();
  act(() => setReachable(store, true));
  await check();
  expect(mockLookUp).not.toHaveBeenCalled();

  act(() => void store.dispatch(updateGeolocationStatus({ ...defaultGeoPosition, coords })));
  // The second call starts while the first still waits, so the hook has to mark itself as having
  // asked before its request. Longitude comes first in the lookup: -121, then 44.
  await Promise.all([check(), check()]);
  await check();
  expect(mockLookUp.mock.calls).toEqual([[-121, 44]]);
  expect(mockNavigation.navigate.mock.calls).toEqual([
    ['NativeStack', { screen: 'FieldReport', params: { campgroundId: '5' } }],
  ]);
  expect(store.getState().ui.displayedCampgroundToReviewId).toBe('5');
});

test.each([
  ['there is no campground', () => mockLookUp.mockResolvedValue(undefined)],
  ['it is a station', () => mockLookUp.mockResolvedValue({ ...campground, locationType: 'water_station' })],
  ['another screen has opened since', () => mockNavigation.isFocused.mockReturnValue(false)],
])('opens nothing when %s', async (_name, prepare) => {
  prepare();
  const store = openSearch();
  await check();
  // Shows that the check got as far as the lookup, so it was the prepared condition that kept the
  // report closed.
  expect(mockLookUp).toHaveBeenCalled();
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
  expect(store.getState().ui.displayedCampgroundToReviewId).toBeFalsy();
});

test.each(['loaded', 'still on their way'])(
  'opens nothing when the user, whose reports are %s, has one here',
  async (state) => {
    const store = openSearch();
    const report = { id: '9', type: 'networkReports', authorId: '1', campgroundId: '5' } as const;
    const load = async () =>
      act(() => void store.dispatch(updateModelsById({ networkReports: { 9: report } })));
    // Serves as the fetch thunk: the report for campground 5 reaches the store while the hook
    // waits, and its second look must find it there.
    mockGetReports.mockImplementation(load);
    act(() => void store.dispatch(setSession(session)));
    if (state === 'loaded') await load();
    await check();
    expect(mockNavigation.navigate).not.toHaveBeenCalled();
  },
);
