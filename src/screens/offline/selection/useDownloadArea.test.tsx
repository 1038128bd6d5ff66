import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createTestStore, setReachable } from '@/actions/testing/createTestStore';
import type { Bounds } from '@/map/geo/types';
import { selectMapPacks } from '@/offline/mapPacksSlice';
import { useDownloadArea } from './useDownloadArea';

const mockNavigation = { isOpen: true, goBack: jest.fn(), isFocused: () => mockNavigation.isOpen };
mockNavigation.goBack.mockImplementation(() => {
  mockNavigation.isOpen = false;
});
jest.mock('@/navigation/useSafeNavigation', () => ({ useSafeNavigation: () => mockNavigation }));
jest.mock('@/navigation/toast/ToastProvider', () => ({ useToast: () => ({ queueToast: jest.fn() }) }));

const bend: Bounds = [
  [-121, 44.5],
  [-122, 43.5],
];

function openScreen() {
  mockNavigation.isOpen = true;
  mockNavigation.goBack.mockClear();
  const store = createTestStore();
  setReachable(store, true);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useDownloadArea(), { wrapper });
  return {
    download: result.current,
    getAreas: () => selectMapPacks(store.getState()).map(({ name }) => name),
  };
}

test('pressed twice, it downloads one area and closes one screen', async () => {
  const { download, getAreas } = openScreen();
  await act(async () => void (await Promise.all([download(bend), download(bend)])));
  await act(async () => void (await download(bend)));
  expect(getAreas()).toEqual(['Oregon']);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('whoever has left the screen gets no download', async () => {
  const { download, getAreas } = openScreen();
  const downloading = download(bend);
  mockNavigation.isOpen = false;
  await act(async () => void (await downloading));
  expect(getAreas()).toEqual([]);
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
});
