import { act } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { MapContextProvider } from '@/map/contexts/MapContext';
import type { CameraState, MapViewProps } from '@/platform/map';
import { MapEventContextProvider, useMapEventContext } from '../contexts/MapEventContext';
import { updateMapConfig } from '../controls/mapConfigSlice';
import { Map } from './Map';

let mockView: MapViewProps;
let mockCamera: { bounds?: object };
const mockSetVisibility = jest.fn();

// jsdom draws no map: what the view is told, and what it reports, is under test here.
jest.mock('@/platform/map', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    MapView: (props: MapViewProps) => {
      mockView = props;
      useImperativeHandle(props.ref, () => ({ setSourceVisibility: mockSetVisibility }));
      return props.children;
    },
    Camera: (props: object) => {
      mockCamera = props;
      return null;
    },
    LocationPuck: () => null,
  };
});

const state = (isGestureActive: boolean, zoom = 8): CameraState => ({
  properties: { center: [-121, 44], zoom, heading: 0, pitch: 0, bounds: { ne: [-120, 45], sw: [-122, 43] } },
  gestures: { isGestureActive },
});

let isChanging: boolean | undefined;
function Watcher() {
  isChanging = useMapEventContext().regionIsChanging;
  return null;
}

function renderMap(props: Parameters<typeof Map>[0] = {}) {
  return renderKit(
    <MapContextProvider>
      <MapEventContextProvider>
        <Watcher />
        <Map id="list" {...props} />
      </MapEventContextProvider>
    </MapContextProvider>,
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  mockSetVisibility.mockClear();
});
afterEach(() => jest.useRealTimers());

test('each movement settles once, at idle or after a pause', () => {
  const onRegionDidChange = jest.fn();
  const { unmount } = renderMap({ onRegionDidChange });
  const move = (isGesture: boolean) => act(() => mockView.onCameraChanged?.(state(isGesture)));
  const rest = () => act(() => mockView.onMapIdle?.(state(false)));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const settled = () => onRegionDidChange.mock.calls.map(([region]) => region.properties.isUserInteraction);

  rest();
  expect(settled()).toEqual([]);

  move(true);
  move(false);
  expect(isChanging).toBe(true);
  rest();
  wait(2000);
  expect(settled()).toEqual([true]);
  expect(isChanging).toBe(false);

  move(false);
  wait(740);
  move(false);
  wait(740);
  expect(settled()).toEqual([true]);
  wait(10);
  expect(settled()).toEqual([true, false]);
  // Only the user's own next move ends a movement by code.
  expect(isChanging).toBe(true);

  move(true);
  unmount();
  wait(2000);
  expect(settled()).toHaveLength(2);
});

test('where the camera came to without a word is told when the map is idle', () => {
  const zooms: Record<string, number[]> = { changing: [], settled: [] };
  renderMap({
    onRegionIsChanging: ({ properties }) => zooms.changing.push(properties.zoomLevel),
    onRegionDidChange: ({ properties }) => zooms.settled.push(properties.zoomLevel),
  });
  act(() => mockView.onCameraChanged?.(state(false, 1)));
  act(() => jest.advanceTimersByTime(750));
  for (const _ of ['loaded', 'drawn again']) act(() => mockView.onMapIdle?.(state(false, 12)));
  expect(zooms).toEqual({ changing: [1, 12], settled: [1, 12] });
});

test('every style that loads gets the layers of the settings', () => {
  const { store } = renderMap();
  const shown = () => mockSetVisibility.mock.calls.filter(([isShown]) => isShown).map((call) => call[2]);
  act(() => store.dispatch(updateMapConfig({ BLM: true, att: true }) as never));
  expect(mockSetVisibility).not.toHaveBeenCalled();

  act(() => mockView.onDidFinishLoadingStyle?.());
  expect(shown()).toEqual(['BLM', 'att']);

  const searchStyle = mockView.styleURL;
  act(() => store.dispatch(updateMapConfig({ style: 'satellite', att: false }) as never));
  expect(mockView.styleURL).not.toBe(searchStyle);
  mockSetVisibility.mockClear();
  act(() => mockView.onDidFinishLoadingStyle?.());
  expect(shown()).toEqual(['BLM']);
});

test('only whole bounds reach the camera, and the host has the last word', () => {
  const bounds = { ne: [-120, 45], sw: [-122, 43], paddingTop: 9 };
  const padding = { paddingTop: 9 };
  const first = renderMap({
    cameraBounds: [
      [-120, 45],
      [-122, 43],
    ],
    padding,
    rotateEnabled: false,
  });
  expect(mockCamera.bounds).toEqual(bounds);
  expect(mockView.rotateEnabled).toBe(false);
  first.unmount();
  renderMap({
    cameraBounds: [
      [0, 45],
      [-122, 43],
    ],
    padding,
  });
  expect(mockCamera.bounds).toBeUndefined();
});
