import { isAtCampground } from './isAtCampground';

const camp = { latitude: 44, longitude: -121 };
const METERS_PER_DEGREE = 111_195;
const north = (meters: number) => ({ ...camp, latitude: 44 + meters / METERS_PER_DEGREE });

test.each([
  ['499 meters away', camp, north(499), true],
  ['501 meters away', camp, north(501), false],
  ['no fix yet', camp, { latitude: 0, longitude: 0 }, false],
  ['a campground without a position', { latitude: null, longitude: -121 }, camp, false],
])('%s', (_name, campground, device, expected) => {
  expect(isAtCampground(campground, device)).toBe(expected);
});
