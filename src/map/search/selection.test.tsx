import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore, type TestStore } from '@/actions/testing/createTestStore';
import type { CameraHandle } from '@/platform/map';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateUI } from '@/store/ui/uiSlice';
import { MapContext } from '../contexts/MapContext';
import { SearchMapContext } from '../contexts/SearchMapContext';
import type { RegionFeature } from '../geo/camera';
import { onMapUpdate } from '../view/mapCommands';
import { countFilters } from './countFilters';
import { hasMedia } from './hasMedia';
import { type PressedPin, pickOverlappingPin } from './overlappingPins';
import type { SelectedResult } from './types';
import { updateAppliedSearch } from './updateAppliedSearch';
import { useHandleOnRegionDidChange } from './useHandleOnRegionDidChange';
import { useOnCampgroundShapeSourceSelected } from './useOnCampgroundShapeSourceSelected';

const pin = (id: number, index?: number, location_type?: string): PressedPin => ({
  id,
  geometry: { type: 'Point', coordinates: [-109, 38] },
  properties: { id, index, location_type },
});
const select = (id: string, locationType?: string): SelectedResult => ({
  id,
  locationType,
  origin: 'map',
  type: 'campgroundSearchResults',
});

test('repeated presses reach each of the overlapping pins', () => {
  const pins = [pin(1, 0), pin(2, 1), pin(3, 2)];
  let selected: SelectedResult | undefined;
  const reached = Array.from({ length: 4 }, () => {
    // The map lists the selected pin first, and each pin once for each of its layers.
    const isSelected = ({ id }: PressedPin) => String(id) === selected?.id;
    const onMap = [...pins.filter(isSelected), ...pins.filter((other) => !isSelected(other)).reverse()];
    const picked = pickOverlappingPin([...onMap, ...onMap], selected);
    selected = select(String(picked?.id));
    return picked?.id;
  });
  expect(reached).toEqual([3, 1, 2, 3]);
});

test.each([
  ['none', [], undefined, undefined],
  ['one', [pin(1)], '1', 1],
  ['the topmost, when another place is selected', [pin(2, 1), pin(1, 0)], '7', 2],
  [
    'a station with the id of the selected campground',
    [pin(1, 0, 'campground'), pin(1, 1, 'water_station')],
    '1',
    1,
  ],
])('of overlapping pins: %s', (_case, pins, selected, id) => {
  const picked = pickOverlappingPin(pins, selected ? select(selected) : null);
  expect(picked?.id).toBe(id);
  if (pins.length > 1) expect(picked).toBe(pins[selected === '1' ? 1 : 0]);
});

test('applied filters are counted by their choices', () => {
  const panel = ['rating', 'features', 'drive_time', 'access', 'partner'];
  const filters = {
    rating: 3,
    features: 'a,b,c',
    drive_time: '1,2,1h',
    access: 'any',
    bbox: '1',
    partner: null,
  };
  expect(countFilters(panel, filters)).toBe(5);
  expect(countFilters(panel, { drive_time: 'any' })).toBe(0);
  expect(countFilters(undefined, filters)).toBe(0);
});

test.each([
  [{ attributes: { photosCount: 0, videosCount: 0 }, photosCount: 5 }, false],
  [{ attributes: { name: 'Elk' }, videosCount: 1 }, true],
  [{}, false],
  [undefined, false],
])('%j has media: %s', (record, expected) => {
  expect(hasMedia(record)).toBe(expected);
});

describe('on a map', () => {
  let store: TestStore;
  const setCamera = jest.fn();
  const camera = { current: { setCamera } as Partial<CameraHandle> as CameraHandle };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <SearchMapContext.Provider value={{ mapKey: 'trip_1', selectMapState: ({ map }) => map.trip_1 ?? {} }}>
        <MapContext.Provider value={{ camera }}>{children}</MapContext.Provider>
      </SearchMapContext.Provider>
    </Provider>
  );
  const getSearch = () => store.getState().searchConfig.appliedSearch.trip_1;
  beforeEach(() => {
    store = createTestStore();
    // Another map has come to the front: what this one reports still belongs to its own key.
    store.dispatch(updateUI({ displayedMapKey: 'search_tab' }));
  });

  test.each([
    [undefined, undefined, '5'],
    [7, undefined, '5'],
    [6.9, 7.9, undefined],
  ])('a press on a pin at zoom %s zooms to %s or selects %s', (zoomLevel, zoomedTo, selected) => {
    const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
    setCamera.mockClear();
    store.dispatch(onMapUpdate({ zoomLevel }, 'trip_1'));
    const { result } = renderHook(() => useOnCampgroundShapeSourceSelected(), { wrapper });
    const pressed = pin(5);
    Object.assign(pressed.properties ?? {}, { pinType: 'public', available: false });
    act(() => result.current({ features: [pressed] }));
    expect(getSearch()?.selectedResult?.id).toBe(selected);
    expect(setCamera.mock.calls[0]?.[0].zoomLevel).toBe(zoomedTo);
    const events = [
      ['campground_pin_click', { id: 5, latitude: 38, longitude: -109 }],
      ['map_pin_click', { pinType: 'public', grayPin: true }],
    ];
    expect(event.mock.calls).toEqual(selected ? events : []);
    event.mockRestore();
  });

  test.each([
    ['a pan at zoom 7', 7, true, true, null],
    ['a pan nearer', 7.5, true, true, select('5')],
    ['a flight', 7, false, undefined, select('5')],
  ])('%s', (_case, zoomLevel, isUserInteraction, canSearchRegion, selectedResult) => {
    store.dispatch(updateAppliedSearch({ selectedResult: select('5') }, 'trip_1'));
    const { result } = renderHook(useHandleOnRegionDidChange, { wrapper });
    const move = (zoom: number, east: number) =>
      result.current({
        geometry: { type: 'Point', coordinates: [-109, 38] },
        properties: {
          zoomLevel: zoom,
          isUserInteraction,
          visibleBounds: [
            [east, 39],
            [-110, 37],
          ],
        },
      } as RegionFeature);
    act(() => move(zoomLevel, -108));
    expect(getSearch()).toEqual({ selectedResult, ...(canSearchRegion && { canSearchRegion }) });
    const { map } = store.getState();
    expect(map.trip_1).toMatchObject({ zoomLevel, coordinates: [-109, 38] });
    act(() => {
      move(12, -108);
      move(0, -107);
    });
    expect(store.getState().map).toBe(map);
  });
});
