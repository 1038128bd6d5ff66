import { getShareContent, type SharedModel } from './getShareContent';

const campground = { name: 'Some Camp', regionName: 'New Mexico', slug: 'some-camp' };
const base = 'https://quarvel.example';

test.each<[SharedModel, string, string, string]>([
  [{ type: 'campgrounds', campground }, 'this campground', 'camping/new-mexico/some-camp', 'Some Camp'],
  [
    { type: 'reviews', review: { id: '8', title: 'Quiet' }, campground },
    'this review',
    'camping/new-mexico/some-camp/reviews/8',
    'Quiet',
  ],
  [
    { type: 'mediaItems', mediaItem: { id: '5', mediaType: 'Video' }, campground },
    'this Video',
    'camping/new-mexico/some-camp/gallery/5',
    '',
  ],
  [{ type: 'lists', list: { slug: 'desert', title: 'Desert' } }, 'this list', 'list/desert', 'Desert'],
  [{ type: 'trips', trip: { id: '4', name: 'West' } }, 'my trip', 'trips/summary/4', 'West'],
  [{ type: 'campgrounds', campground: {} }, 'this campground', 'camping//', ''],
])('%o', (model, subject, path, title) => {
  const url = `${base}/${path}`;
  const message = `Check out ${subject} on The Quarvel! ${url}`;
  expect(getShareContent(model, base)).toEqual({ url, message, title, subject: title });
});
