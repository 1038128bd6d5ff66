/*
 * Tests `usePinMap` through a small component that hands the hook's result to the outer `pin`. The
 * device's position is mocked as a promise that the test settles itself, which leaves room for a
 * move or a `goTo` between question and answer. The context holds either no references, so the
 * hook falls back on its own settings, or a fake map with its own centre and zoom.
 */
import { act } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { MapContext, type MapReferences } from '@/map/contexts/MapContext';
import type { RegionFeature } from '@/map/geo/camera';
import type { LngLat } from '@/map/geo/types';
import { type Resolver, resolver } from '@/utils/resolver';
import { useDevicePosition } from './useDevicePosition';
import { usePinMap } from './usePinMap';

jest.mock('./useDevicePosition', () => ({ useDevicePosition: jest.fn() }));

const opening = { centerCoordinate: [-100, 40] as LngLat, zoomLevel: 12 };
const home: LngLat = [-121.3, 44.1];

let pin: ReturnType<typeof usePinMap>;
let device: Resolver<LngLat | undefined>;

function Pin() {
  // Replaced on each render, so calls made after `act` see the newest state.
  pin = usePinMap({ opening });
  return null;
}

function open(references: MapReferences) {
  jest.mocked(useDevicePosition).mockReturnValue(() => {
    // Exists only once `locate` has asked, so a test has to call that before it resolves `device`.
    device = resolver();
    return device;
  });
  renderKit(
    <MapContext.Provider value={references}>
      <Pin />
    </MapContext.Provider>,
  );
}

/**
 * Both kinds of move send the same region; `isUserInteraction` alone decides whether a pending
 * `locate` is overtaken.
 */
const move = (isUserInteraction: boolean) =>
  act(() =>
    pin.mapProps.onRegionIsChanging({
      geometry: { type: 'Point', coordinates: [-101, 41] },
      properties: { zoomLevel: 12, isUserInteraction },
    } as RegionFeature),
  );

test.each([
  ['the map moved by itself', () => move(false), home],
  ['the user moved the map meanwhile', () => move(true), undefined],
  ['the map was sent to an address meanwhile', () => act(() => pin.goTo([-90, 30], {})), undefined],
])('a late position of the device counts unless overtaken: %s', async (_case, meanwhile, expected) => {
  open({});
  const position = pin.locate();
  meanwhile();
  device.resolve(home);
  expect(await position).toEqual(expected);
});

test('the pin reads the map as it stands, and without a map the place where it will open', async () => {
  open({});
  expect(await pin.readPin()).toEqual({ position: [-100, 40], zoomLevel: 12 });
  // Without a camera, `goTo` changes the opening settings, which `readPin` returns as long as
  // there is no map.
  act(() => pin.goTo(home, { zoomLevel: 16 }));
  expect(await pin.readPin()).toEqual({ position: home, zoomLevel: 16 });

  const map = { getCenter: async () => [-100.5, 40.25], getZoom: async () => 13.5 };
  open({ map: { current: map as never } });
  expect(await pin.readPin()).toEqual({ position: [-100.5, 40.25], zoomLevel: 13.5 });
});
