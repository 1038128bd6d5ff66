import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Provider } from 'react-redux';
import { createTestStore, setReachable, type TestStore } from '@/actions/testing/createTestStore';
import { type Backend, startBackend } from '@/actions/testing/startBackend';
import type { ListedPlace } from '@/map/search/listedPlace';
import type { SelectedResult } from '@/map/search/types';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import type { SheetHandle } from '../resultsList/BottomSheetList';
import { useCampgroundSearchResults } from './useCampgroundSearchResults';

const utah = '-114.1,37,-109,42';
const ocean = '-60,20,-59,21';

let backend: Backend;
let store: TestStore;

beforeAll(async () => {
  backend = await startBackend({ places: 1200 });
});
afterAll(() => backend.close());
beforeEach(async () => {
  await backend.tell('reset');
  store = createTestStore();
  setReachable(store, true);
});

const fault = (values: object) => backend.tell('faults', { path: 'search-results', ...values });
const search = (bbox: string, selectedResult?: SelectedResult) =>
  act(async () => {
    store.dispatch(updateAppliedSearch({ searchFilters: { bbox }, selectedResult }));
  });

function open(findStart?: () => void) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useCampgroundSearchResults, { wrapper, initialProps: findStart });
  const snapToIndex = jest.fn();
  result.current.searchListRef.current = { snapToIndex } as unknown as SheetHandle;
  const layout = { x: 0, y: 0, width: 390, height: 30 };
  act(() => result.current.onSearchListHeaderLayout({ nativeEvent: { layout } } as LayoutChangeEvent));
  return { result, snapToIndex };
}

const select = ({ locationId, locationType }: ListedPlace): SelectedResult => ({
  id: locationId,
  locationType,
  type: 'locationSearchResults',
  origin: 'map',
});

test('the newest search holds, and the sheet opens when it found nothing', async () => {
  const { result, snapToIndex } = open();
  await fault({ delayMs: 600, times: 1 });
  await search(utah);
  await search(ocean);
  await waitFor(() => expect(result.current.searchResultsCount).toBe(0));
  await waitFor(() => expect(snapToIndex).toHaveBeenLastCalledWith(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 900)));
  expect(result.current.searchResults).toEqual([]);
});

test('a selected campground is listed once, wherever it lies', async () => {
  const { result, snapToIndex } = open();
  await search(utah);
  await waitFor(() => expect(result.current.searchResultsCount).toBeGreaterThan(0));
  await waitFor(() => expect(snapToIndex).toHaveBeenLastCalledWith(0));
  const rows = result.current.searchResults;

  await search(`${utah}.0`, select(rows[3]));
  await waitFor(() => expect(result.current.searchResults).not.toBe(rows));
  expect(result.current.searchResultsCount).toBe(rows.length);

  await search(ocean, select(rows[0]));
  await waitFor(() => expect(result.current.searchResults.map(({ id }) => id)).toEqual([rows[0].id]));
  expect(result.current.searchResultsCount).toBe(1);
});

test('a failed search opens the sheet to say so, and is made again when the connection is back', async () => {
  const { result, snapToIndex } = open();
  await fault({ status: 500 });
  await search(utah);
  await waitFor(() => expect(result.current.hasSearchFailed).toBe(true));
  await waitFor(() => expect(snapToIndex).toHaveBeenLastCalledWith(1));

  act(() => void setReachable(store, false));
  await backend.tell('reset');
  act(() => void setReachable(store, true));
  await waitFor(() => expect(result.current.searchResultsCount).toBeGreaterThan(0));
  expect(result.current.hasSearchFailed).toBe(false);
  await waitFor(() => expect(snapToIndex).toHaveBeenLastCalledWith(0));

  // What has been found needs no second search.
  const { searchResults } = result.current;
  act(() => void setReachable(store, false));
  act(() => void setReachable(store, true));
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(result.current.searchResults).toBe(searchResults);
});

test('a search is repeated until the server is well again, and the sheet opens only once for that', async () => {
  const { result, snapToIndex } = open();
  await fault({ status: 503, times: 2 });
  await search(utah);
  await waitFor(() => expect(snapToIndex).toHaveBeenLastCalledWith(0));
  expect(result.current.searchResultsCount).toBeGreaterThan(0);
  expect(snapToIndex.mock.calls).toEqual([[1], [0]]);
});

test('the sheet also opens when nobody tells where to begin', async () => {
  const findStart = jest.fn();
  const { result, snapToIndex } = open(findStart);
  await waitFor(() => expect(snapToIndex).toHaveBeenLastCalledWith(1));
  expect(result.current).toMatchObject({ hasSearchFailed: true, searchAgain: findStart });
});

test('a failed search still shows the selected place, but no count', async () => {
  const { result } = open();
  await search(utah);
  await waitFor(() => expect(result.current.searchResultsCount).toBeGreaterThan(0));
  const [first] = result.current.searchResults;
  await fault({ status: 500, times: 1 });
  await search(ocean, select(first));
  await waitFor(() => expect(result.current.searchResults).toHaveLength(1));
  expect(result.current.searchResultsCount).toBeNull();
});
