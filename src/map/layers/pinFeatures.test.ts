import type { FeatureCollection, Point } from 'geojson';
import { toListedPlace } from '../search/listedPlace';
import { pinsOfGeoJson, pinsOfPlaces } from './pinFeatures';

const pinOf = (properties: object, options?: Parameters<typeof pinsOfGeoJson>[1]) => {
  const geoJson = {
    type: 'FeatureCollection',
    features: [{ type: 'Feature', geometry: { type: 'Point', coordinates: [-121, 44] }, properties }],
  } as FeatureCollection<Point>;
  return pinsOfGeoJson(geoJson, options).features[0].properties;
};

test.each([
  ['its pin type', { id: 1, pin_type: 'dispersed', booking_method: 'instant' }, 'dispersed_inactive', 100],
  ['instant booking', { id: 1, bookingMethod: 'instant' }, 'instant_inactive', 100],
  ['booking on request', { id: 1, booking_method: 'request' }, 'request_inactive', 100],
  ['any other booking', { id: 1, bookingMethod: 'phone' }, 'established_inactive', 100],
  ['no vacancy', { id: 1, available: false }, 'established_gray', 0],
  ['a vacancy', { id: 1, available: true }, 'established_inactive', 100],
  ['the selection, whatever the vacancy', { id: 7, available: false }, 'established_active', 1000],
])('a pin with %s', (_, properties, icon, sortKey) => {
  expect(pinOf(properties, { selectedResult: { id: '7' } })).toMatchObject({ icon, sortKey });
});

test('a searched point has a pin of its own', () => {
  expect(pinOf({ id: 7 }, { isSearch: true, selectedResult: { id: '7' } })).toMatchObject({
    icon: 'pin-search-location',
    sortKey: 1000,
  });
});

test('only places with a position become pins', () => {
  const records = [
    { id: 1, latitude: null, longitude: '-121' },
    { id: 2, latitude: 'north', longitude: -121 },
    { id: 3 },
    { id: 4, latitude: '44.5', longitude: '-121.25', rating: 4.8 },
  ];
  const { features } = pinsOfPlaces(records.map(toListedPlace));
  expect(features).toHaveLength(1);
  expect(features[0]).toMatchObject({
    id: '4',
    geometry: { coordinates: [-121.25, 44.5] },
    properties: { id: '4', rating: 4, index: 0 },
  });
});
