import { getChildLists } from './childLists';
import { mergePages } from './mergePages';
import { handlePaginationResponse, prepForPagination } from './pagination';

const record = (currentPage: number, hasNextPage: boolean, pageCount: number) => ({
  currentPage,
  hasNextPage,
  pageCount,
});

test.each([
  ['the first fetch', undefined, false, 1],
  ['the next one', record(1, true, 3), false, 2],
  ['the one after a deletion', { ...record(2, true, 3), deletedRows: 1 }, false, 2],
  ['the one after more deletions than a page has rows', { ...record(3, true, 4), deletedRows: 13 }, false, 2],
  ['after the last page', record(3, false, 3), false, 3],
  ['another parent', record(2, true, 3), true, 1],
])('%s asks for its page', (_name, currentMeta, shouldReset, number) => {
  const params = {};
  const onReset = jest.fn();
  prepForPagination({ currentMeta, modelType: 'reviews', paginate: true, params, shouldReset, onReset });
  expect(params).toEqual({ page: { size: 12, number } });
  expect(onReset).toHaveBeenCalledTimes(shouldReset ? 1 : 0);
});

test.each([
  [{ 'page-count': 3 }, record(1, true, 3)],
  [undefined, record(1, true, 3)],
  [{ other: 1 }, record(1, false, 0)],
])('the page count with the meta %j', (responseMeta, result) => {
  const onUpdate = jest.fn();
  handlePaginationResponse({
    currentMeta: record(1, true, 0),
    models: { participants: 120 },
    onUpdate,
    pageAccessPath: 'participants',
    pageSize: 50,
    paginate: true,
    responseMeta,
  });
  expect(onUpdate).toHaveBeenCalledWith(result);
});

test('later pages follow earlier ones without repeats', () => {
  expect(
    mergePages([{ id: 'a', rank: 1 }, { rank: 2 }], [{ rank: 2, score: 9 }, { id: 'a' }, { rank: 3 }]),
  ).toEqual([{ id: 'a', rank: 1 }, { rank: 2 }, { rank: 3 }]);
  const campers = ['7', '8'].map((id) => ({ rank: 50, user: { id } }));
  expect(mergePages(campers.slice(0, 1), campers)).toEqual(campers);
  expect(mergePages({ a: 1, b: 1 }, { b: 2 })).toEqual({ a: 1, b: 2 });
});

describe('child lists', () => {
  const model = (type: string, id: string, fields = {}) => ({ [id]: { id, type, ...fields } });
  const reviewPage = {
    path: { parent: 'campgrounds', id: '12', isNested: true, type: 'reviews' },
    include: 'author,media-items',
    models: {
      reviews: { ...model('reviews', '10', { authorId: '1' }), ...model('reviews', '9', { authorId: '1' }) },
      users: model('users', '1'),
      mediaItems: { ...model('mediaItems', '4', { reviewId: '9' }), ...model('mediaItems', '5') },
    },
    earlier: { reviews: { campgrounds: { 12: ['3', '9'] } }, mediaItems: { reviews: { 9: ['2'] } } },
  };
  const place = {
    path: { parent: 'campgrounds', id: '12', isNested: false, type: 'campgrounds' },
    include: 'operator,alerts',
    models: { campgrounds: model('campgrounds', '12', { operatorId: '1' }), alerts: model('alerts', '6') },
    earlier: {},
  };

  test.each([
    [
      'a first page replaces',
      reviewPage,
      false,
      false,
      { reviews: { campgrounds: { 12: ['9', '10'] } }, mediaItems: { reviews: { 9: ['4'] } } },
    ],
    [
      'a later page adds',
      reviewPage,
      true,
      false,
      { reviews: { campgrounds: { 12: ['3', '9', '10'] } }, mediaItems: { reviews: { 9: ['2', '4'] } } },
    ],
    [
      'included ones are left alone without a connection',
      reviewPage,
      true,
      true,
      { reviews: { campgrounds: { 12: ['3', '9', '10'] } } },
    ],
    ['children of the model itself', place, false, false, { alerts: { campgrounds: { 12: ['6'] } } }],
  ])('%s', (_name, answer, keepEarlier, isOffline, lists) => {
    expect(getChildLists({ ...answer, keepEarlier, isOffline })).toEqual(lists);
  });
});
