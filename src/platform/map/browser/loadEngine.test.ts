import type { Map as MaplibreMap } from 'maplibre-gl';
import { readCamera } from './loadEngine';

const mapWith = (isWheelTurning: boolean) =>
  ({
    getBounds: () => ({ getEast: () => 1, getNorth: () => 1, getWest: () => 0, getSouth: () => 0 }),
    getCenter: () => ({ lng: 0.5, lat: 0.5 }),
    getZoom: () => 5,
    getBearing: () => -90,
    getPitch: () => 0,
    scrollZoom: { isZooming: () => isWheelTurning },
  }) as unknown as MaplibreMap;

test.each([
  ['a drag', { originalEvent: {} }, false, true],
  ['a click of the wheel', {}, true, true],
  ['a flight of the camera', {}, false, false],
  ['the rest after a move', undefined, true, false],
])('%s counts as the user’s doing or not', (_, event, isWheelTurning, isGestureActive) => {
  expect(readCamera(mapWith(isWheelTurning), event).gestures).toEqual({ isGestureActive });
});
