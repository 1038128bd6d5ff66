/*
 * Tests the two hooks behind the search against a real test store, with requests, navigation and
 * positioning replaced by spies. The first group drives `useAutocomplete` on fake timers to check
 * its pause, the order of answers and the retry. The second sends picks through
 * `useSearchNavOnSelect` and reads the outcome from the store or the navigation spy.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore, type TestStore } from '@/actions/testing/createTestStore';
import * as requests from '@/api/requests';
import { NavigationService } from '@/navigation/NavigationService';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { geolocation } from '@/platform/geolocation';
import { permissions } from '@/platform/permissions';
import { resolver } from '@/utils/resolver';
import { useAutocomplete } from './useAutocomplete';
import { useSearchNavOnSelect } from './useSearchNavOnSelect';

/**
 * Replaced before each test. `wrapper` reads it at render time, so a hook must be rendered after
 * that.
 */
let store: TestStore;
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const get = jest.spyOn(requests, 'get');
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();

beforeEach(() => {
  store = createTestStore();
  store.dispatch({ type: 'UPDATE_NETWORK_STATUS', payload: { isInternetReachable: true } });
  // Clears the recorded calls but keeps implementations, so the stub of `navigate` stays in force.
  jest.clearAllMocks();
});

describe('typing', () => {
  // The pause is measured with timers, so the fake ones must be in place before a hook is
  // rendered.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('asks once the typing pauses and shows only the newest answer', async () => {
    // Two answers that the test settles by hand, so that it can choose their order.
    const answers = [resolver<unknown>(), resolver<unknown>()];
    for (const answer of answers) get.mockReturnValueOnce((() => answer) as never);
    const { result } = renderHook(() => useAutocomplete('cities', { mode: 'x' }), { wrapper });
    const type = (q: string) => act(() => result.current[0]({ q }));
    const wait = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));

    // Each letter comes 200 ms after the one before and restarts the pause of 500 ms, so nothing
    // is sent during the loop.
    for (const text of ['m', 'mo', 'moa']) {
      await type(text);
      await wait(200);
    }
    expect(get).not.toHaveBeenCalled();
    expect(result.current[2]).toBe(true);
    // 200 ms have passed since "moa"; these 300 complete the 500, and one request goes out with
    // the last text and the extra `mode`.
    await wait(300);
    expect(get.mock.calls).toEqual([['autocomplete/cities', { q: 'moa', mode: 'x' }]]);

    await type('moab');
    await wait(500);
    // The answer for "moab" arrives before the one for "moa". Its `place_type` comes out as
    // `placeType`.
    await act(async () => answers[1].resolve({ data: [{ id: 2, place_type: 'city', name: 'Moab' }] }));
    expect(result.current[1]).toEqual([{ id: 2, placeType: 'city', name: 'Moab' }]);
    expect(result.current[2]).toBe(false);
    // The late answer to "moa" is empty; were it accepted, the list would lose Moab.
    await act(async () => answers[0].resolve({ data: [] }));
    expect(result.current[1]).toHaveLength(1);
  });

  test('what failed is asked for again when the connection is back', async () => {
    const setReachable = (isInternetReachable: boolean) =>
      store.dispatch({ type: 'UPDATE_NETWORK_STATUS', payload: { isInternetReachable } });
    // An undefined answer counts as a failure, unlike an empty list. It is used up by the first
    // request, and later ones get Moab.
    get.mockReturnValueOnce((async () => undefined) as never);
    get.mockReturnValue((async () => ({ data: [{ id: 2, name: 'Moab' }] })) as never);
    const { result } = renderHook(() => useAutocomplete('cities'), { wrapper });
    // Going offline first matters: the retry is set off by the change back to online.
    await act(async () => void setReachable(false));
    await act(async () => result.current[0]({ q: 'moab' }));
    await act(async () => void jest.advanceTimersByTime(500));
    expect(result.current[3]).toBe('Places could not be loaded.');
    await act(async () => void setReachable(true));
    // The retry goes through the same pause as typing, so another 500 ms must pass.
    await act(async () => void jest.advanceTimersByTime(500));
    expect(result.current[1]).toHaveLength(1);
    expect(result.current[3]).toBeUndefined();
  });
});

/**
 * Strings here, while a selected result holds numbers with the longitude first.
 */
const coordinates = { lat: '38.5', lon: '-109.5' };
const utah = { id: 'UT', type: 'place', placeType: 'state', name: 'Utah', region: 'UT', coordinates };
const moab = { id: 5, type: 'place', placeType: 'city', name: 'Moab', region: 'UT', coordinates };
const camp = { id: 7, type: 'campground', name: 'Goose Island', coordinates };

describe('picking', () => {
  // Runs one pick to its end and returns the search applied to the search tab. The store lives for
  // the whole test, so a second pick builds on the first.
  const pick = async (row: Parameters<ReturnType<typeof useSearchNavOnSelect>>[0], options = {}) => {
    const { result } = renderHook(() => useSearchNavOnSelect(options), { wrapper });
    await act(async () => void (await result.current(row)));
    return store.getState().searchConfig.appliedSearch.search_tab;
  };

  test('a state searches its whole area', async () => {
    const search = await pick(utah);
    expect(search.searchFilters).toEqual({ region: 'UT', drive_time: 'any' });
    expect(search.query).toBe('Utah');
    // The first corner's latitude is the northern border of Utah, near 42 degrees.
    expect(search.searchBounds?.[0][1]).toBeCloseTo(42, 0);
  });

  test('other places are searched around; a campground is selected as well', async () => {
    const city = await pick(moab);
    expect(city).toMatchObject({ query: 'Moab, UT', searchFilters: { bbox: expect.any(String) } });
    expect(city.selectedResult).toBeFalsy();
    expect(await pick(camp)).toMatchObject({
      query: 'Goose Island',
      selectedResult: { id: '7', origin: 'autocomplete', coordinates: [-109.5, 38.5] },
    });
    // The newest pick comes first.
    expect(store.getState().searchConfig.recentSearches).toEqual([camp, moab]);
  });

  test('dates come first where the host asks for them', async () => {
    // Only the dates are asked for; no filters are applied yet.
    expect((await pick(moab, { showAvailabilityDates: true })).searchFilters).toBeUndefined();
    expect(navigate).toHaveBeenCalledWith('SelectDateRange', { result: moab });
  });

  test('a position that cannot be found is told', async () => {
    // Permission is granted, so the failure comes from finding the position itself.
    jest.spyOn(permissions, 'check').mockResolvedValue('granted');
    jest.spyOn(geolocation, 'watchPosition').mockReturnValue(1);
    jest.spyOn(geolocation, 'getCurrentPosition').mockRejectedValue(new Error('Timeout expired'));
    await pick({ type: 'nearMe' });
    expect(selectPromptConfig(store.getState())?.title).toBe('Location Unavailable');
  });
});
