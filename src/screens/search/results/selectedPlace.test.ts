import { toListedPlace } from '@/map/search/listedPlace';
import type { SelectedResult } from '@/map/search/types';
import { addSelectedPlace } from './selectedPlace';

const row = (locationId: number, locationType: string) =>
  toListedPlace({
    id: `${locationType}-${locationId}`,
    type: 'locationSearchResults',
    locationId,
    locationType,
  });
const offlineRow = toListedPlace({ id: '7', type: 'campgroundSearchResults' });
const selected: SelectedResult = { id: '7', type: 'locationSearchResults', origin: 'map' };
const station = { ...selected, locationType: 'water_station' };

test.each([
  ['a missing campground is added', [row(1, 'campground')], selected, 2],
  ['a station that is there is not', [row(7, 'water_station')], station, 1],
  ['a campground with the id of a station is another place', [row(7, 'campground')], station, 2],
  ['rows of the offline database count as campgrounds', [offlineRow], selected, 1],
])('%s', (_, rows, selection, expected) => {
  const found = [row(7, 'campground'), row(7, 'water_station')];
  expect(addSelectedPlace(rows, found, selection)).toHaveLength(expected);
});
