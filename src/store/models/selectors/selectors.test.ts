import { setSession } from '@/store/session/sessionSlice';
import { slicesReducer } from '@/store/slicesReducer';
import type { RootState } from '@/store/types';
import { updateActiveModels, updateModelsById } from '../modelsSlice';
import type { ActiveModelIds, Model } from '../types';
import {
  badgesSort,
  makeSelectAlertsForCampground,
  makeSelectCellServiceForCampground,
  makeSelectMediaItemsForCampground,
  makeSelectPermitForCampground,
  makeSelectReviewForCampground,
  mediaItemSort,
  reviewSort,
  selectCurrentUser,
  selectCurrentUserLists,
  selectReviews,
  waypointSort,
} from '.';

const store = (state: RootState | undefined, models: Model[], lists: ActiveModelIds = {}) => {
  let next = slicesReducer(state, updateActiveModels(lists));
  for (const model of models) {
    next = slicesReducer(next, updateModelsById({ [model.type]: { [model.id]: model } }));
  }
  return next as RootState;
};

const ids = (list: { id?: unknown }[]) => list.map(({ id }) => id).join(' ');

test('sort orders', () => {
  const dated = [
    { id: 'a', createdAt: '2024-01-01' },
    { id: 'b', createdAt: '2024-01-01' },
    null,
    { id: 'none' },
    { id: 'new', createdAt: '2024-02-01' },
  ];
  expect(ids(reviewSort(dated))).toBe('none new b a');

  const media = { official: false, featured: false, createdAt: '1' };
  const items = [
    { ...media, id: 'old' },
    { ...media, id: 'featured', featured: true },
    { ...media, id: 'official', official: true },
    { ...media, id: 'cover', mediaUrl: 'c' },
    { ...media, id: 'new', createdAt: '2' },
  ];
  expect(ids(mediaItemSort(items, 'c'))).toBe('cover official featured new old');
  expect(ids(mediaItemSort(items))).toBe('official featured new cover old');

  expect(
    ids(badgesSort([{ id: 'a', level: 1 }, { id: 'b', level: 3 }, { id: 'c' }, { id: 'd', level: 3 }])),
  ).toBe('c b d a');

  const stops = waypointSort([
    { order: 3, waypointType: 'campground' },
    { order: 1, waypointType: 'campground' },
    { order: 2, waypointType: 'place' },
  ]);
  expect(stops.map(({ order, stopNumber }) => [order, stopNumber])).toEqual([
    [1, 1],
    [2, undefined],
    [3, 2],
  ]);
});

test('the signed-in user: null when signed out, nothing while not loaded', () => {
  const user = { id: '7', type: 'users' };
  const signedOut = store(undefined, [user]);
  expect(selectCurrentUser(signedOut)).toBeNull();
  const signIn = (userId: string) =>
    slicesReducer(signedOut, setSession({ authToken: 't', userId, slug: '', email: '' })) as RootState;
  expect(selectCurrentUser(signIn('7'))).toBe(user);
  expect(selectCurrentUser(signIn('8'))).toBeUndefined();
  expect(selectCurrentUserLists(signIn('8'))).toBe(selectCurrentUserLists(signedOut));
});

test('reviews are joined, and redrawn only when something in them changed', () => {
  const before = store(
    undefined,
    [
      { id: '1', type: 'reviews', authorId: '7', subjectId: '5' },
      { id: '2', type: 'reviews', authorId: '8', subjectId: '5' },
      { id: '7', type: 'users', name: 'Nora' },
      { id: '3', type: 'mediaItems', reviewMediaOrder: 2 },
      { id: '4', type: 'mediaItems', reviewMediaOrder: 1 },
    ],
    { reviews: { campgrounds: { 5: ['1', '2'] } }, mediaItems: { reviews: { 1: ['3', '4', 'gone'] } } },
  );
  const selectList = makeSelectReviewForCampground('5');
  const list = selectList(before);
  const reviews = selectReviews(before);
  expect(ids(reviews?.['1'].meta.mediaItems ?? [])).toBe('4 3');
  expect(reviews?.['1'].meta.user?.name).toBe('Nora');

  const withOther = store(before, [{ id: '9', type: 'users' }]);
  expect(selectList(withOther)).toBe(list);
  const withAuthor = store(before, [{ id: '8', type: 'users' }]);
  expect(selectReviews(withAuthor)?.['1']).toBe(reviews?.['1']);
  expect(selectReviews(withAuthor)?.['2'].meta.user?.id).toBe('8');
});

test('what belongs to one campground', () => {
  const hours = (count: number) => new Date(Date.now() + count * 3.6e6).toISOString();
  const alert = { type: 'alerts', campgroundId: '12', beginAt: hours(-1), endAt: hours(1) };
  const state = store(
    undefined,
    [
      ...['12-att', '112-att', '120-att'].map((id) => ({ id, type: 'campgroundNetworkConnectivities' })),
      { ...alert, id: 'now' },
      { ...alert, id: 'over', endAt: hours(-0.5) },
      { ...alert, id: 'unreadable', endAt: 'soon' },
      { ...alert, id: 'open', endAt: null },
      { ...alert, id: 'other', campgroundId: '112' },
      { id: '1', type: 'permits' },
    ],
    { permits: { campgrounds: { 12: ['1'], 13: [] } } },
  );
  expect(Object.keys(makeSelectCellServiceForCampground('12')(state))).toEqual(['12-att']);
  expect(makeSelectCellServiceForCampground('1')(state)).toEqual({});
  expect(ids(makeSelectAlertsForCampground('12')(state) ?? [])).toBe('open now');
  expect(makeSelectPermitForCampground('12')(state)?.id).toBe('1');
  expect(makeSelectPermitForCampground('13')(state)).toBeNull();
  expect(makeSelectMediaItemsForCampground('12')(state)).toBe(makeSelectMediaItemsForCampground('13')(state));
});
