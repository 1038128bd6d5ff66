/*
 * Checks the rules behind the pin without rendering a map: where it opens, which zoom is too far
 * out, when a point counts as unmoved and how far a landmark reaches. Stored and chosen points lie
 * in different places, so an opening that took the wrong one would fail.
 */
import type { LngLat } from '@/map/geo/types';
import { getOpening } from './getOpening';
import { isNearLandmark, keepAfterMove, type Landmark } from './landmark';
import { isTooFarOut, keepIfUnmoved } from './pinPosition';

/**
 * The same place in two shapes: a GeoJSON point with longitude first, and named fields in
 * `waiting`. Both have to open at [-110.25, 44.5].
 */
const stored = { coordinates: { type: 'Point', coordinates: [-110.25, 44.5] } };
const waiting = { latitude: 44.5, longitude: -110.25 };
/**
 * Nine decimals in the latitude would show up any rounding on the way to the opening.
 */
const chosen = { latitude: 40.123456789, longitude: -105.5 };

// A latitude alone is no point, so that row expects the default centre and zoom 9, and so does an
// edited place without coordinates.
test.each([
  ['adding, first visit', { isEdit: false, chosen: {} }, [-98.5795, 38.8283], 9, false],
  ['adding, back again', { isEdit: false, chosen, chosenZoom: 14.2 }, [-105.5, 40.123456789], 14.2, true],
  ['adding, zoom unknown', { isEdit: false, chosen }, [-105.5, 40.123456789], 9, true],
  ['editing, first visit', { isEdit: true, chosen: {}, stored }, [-110.25, 44.5], 11.75, false],
  ['editing what still waits', { isEdit: true, chosen: {}, stored: waiting }, [-110.25, 44.5], 11.75, false],
  [
    'editing, after an update',
    { isEdit: true, chosen, chosenZoom: 15, stored },
    [-105.5, 40.123456789],
    15,
    true,
  ],
  ['editing, after going back', { isEdit: true, chosen, stored }, [-105.5, 40.123456789], 11.75, true],
  ['half a point', { isEdit: false, chosen: { latitude: 40 } }, [-98.5795, 38.8283], 9, false],
  ['a place without a point', { isEdit: true, chosen: {}, stored: {} }, [-98.5795, 38.8283], 9, false],
])('where the map opens: %s', (_case, visit, centerCoordinate, zoomLevel, isChosen) => {
  expect(getOpening(visit)).toEqual({ opening: { centerCoordinate, zoomLevel }, isChosen });
});

test.each([
  [11.9, true],
  [12, false],
  [undefined, false],
])('zoom %s is too far out: %s', (zoomLevel, expected) => {
  expect(isTooFarOut(zoomLevel)).toBe(expected);
});

test('a point that was not moved keeps its digits', () => {
  const opened: LngLat = [-105.123456789012, 40.1];
  // The axes differ by about 1e-13 and 1e-11 degrees, both under the limit of 1e-8. `toBe` demands
  // the known array itself, not just equal numbers.
  expect(keepIfUnmoved([-105.1234567890121, 40.10000000001], opened)).toBe(opened);
  // Only the longitude differs, by about 9e-8 degrees; one axis over the limit is enough to count
  // as moved.
  const moved: LngLat = [-105.1234567, 40.1];
  expect(keepIfUnmoved(moved, opened)).toBe(moved);
  expect(keepIfUnmoved(moved)).toBe(moved);
});

describe('what the pin was sent to', () => {
  const position: LngLat = [-110, 45];
  // Turns miles into degrees of latitude at 69.1 miles each: 0.5 miles gives about 45.0072.
  const milesNorth = (miles: number): LngLat => [-110, 45 + miles / 69.1];
  const address: Landmark = { position, address: { id: 1, type: 'place', name: '1 Main Street' } };

  test.each([
    ['an address half a mile off', address, 0.5, true],
    ['an address a mile off', address, 1.01, false],
    ['the device, after any move', { position }, 0, false],
  ])('%s', (_case, landmark, miles, stays) => {
    expect(keepAfterMove(landmark, milesNorth(miles))).toBe(stays ? landmark : undefined);
  });

  test('it names the point only once the flight is nearly over', () => {
    expect(isNearLandmark(milesNorth(30), { position })).toBe(false);
    expect(isNearLandmark(milesNorth(0.01), { position })).toBe(true);
  });
});
