import {
  generalLocationTypeMap,
  getAbbreviatedCategory,
  getCampgroundInfo,
  hasCampgroundRatings,
  locationAddEditMode,
  standardizedCampgroundId,
} from './campgrounds';

test('names the place that a search result stands for', () => {
  expect(standardizedCampgroundId({ type: 'locationSearchResults', id: '1', locationId: 42 })).toBe('42');
  expect(standardizedCampgroundId({ type: 'campgrounds', id: '42' })).toBe('42');
  expect(standardizedCampgroundId(undefined)).toBeUndefined();
});

test('categories', () => {
  expect(getAbbreviatedCategory({ type: 'waterStations' })).toBe('water');
  expect(getAbbreviatedCategory({ type: 'campgrounds', detailedCategory: 'rv_park' })).toBe('rv_park');
  expect(getAbbreviatedCategory({ type: 'users' })).toBe('');
  expect(locationAddEditMode({ type: 'campgrounds', detailedCategory: 'public' })).toBe('public');
  expect([
    generalLocationTypeMap('campgrounds'),
    generalLocationTypeMap(4),
    generalLocationTypeMap('constructor'),
  ]).toEqual(['Campground', undefined, undefined]);
  expect([0, undefined, 4.5].map(hasCampgroundRatings)).toEqual([false, false, true]);
});

test('reads the options of the filters that a layout names at any depth', () => {
  const layout = [{ id: 'outer', content: [{ content: [{ id: 'camp_amenities' }, { id: 'unknown' }] }] }];
  const filters = [
    { id: 'camp_amenities', options: [{ value: 'pets_allowed' }, { value: 'wifi' }] },
    { id: 'outer', options: [{ value: 'never read' }] },
  ];
  expect(getCampgroundInfo(layout, filters)).toEqual({ campAmenities: ['petsAllowed', 'wifi'] });
  expect(getCampgroundInfo(null, filters)).toEqual({});
});
