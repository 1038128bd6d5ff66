import type { PlaceDetails } from '../details/useCampground';
import { getAllFeatures, getFeaturesPreview } from './featureCategories';

const place = (attributes: string, maxVehicleLengthFt?: number) =>
  ({
    ...Object.fromEntries(attributes.split(' ').map((name) => [name, true])),
    maxVehicleLengthFt,
  }) as PlaceDetails;

test.each<[string, PlaceDetails, string, number]>([
  [
    'fills up from the category that has more, and mixes them by name',
    place('trash toilets showers picnicTable drinkingWater propaneFill'),
    'Drinking Water, Picnic Tables, Propane Fill, Showers, Toilets, Trash',
    6,
  ],
  [
    'shows all of a few by category',
    place('toilets drinkingWater drivewayPullThrough propaneFill', 40),
    'Drinking Water, Toilets, Propane Fill, Pull Through Sites, 40+ ft',
    5,
  ],
  [
    'shows the vehicle length beside three of both other categories',
    place('trash toilets showers wifi waterHookups sewerHookups rvStorage propaneFill', 25),
    'Showers, Toilets, Trash, Propane Fill, RV Storage, Sewer Hookups, 25+ ft',
    9,
  ],
  ['knows no length of 0', place('', 0), '', 0],
])('the preview %s', (_case, location, names, count) => {
  expect(
    getFeaturesPreview(location)
      .map(({ name }) => name)
      .join(', '),
  ).toBe(names);
  expect(getAllFeatures(location)).toHaveLength(count);
});
