import type { RootState } from '@/store/types';
import { isUploadComplete } from './isUploadComplete';
import { selectActiveModelIds, selectDisplayedModels, selectModelsPendingSave } from './modelsSelectors';
import { initialModelsState, modelsReducer, updateActiveModels, updateModelsById } from './modelsSlice';
import type { Model, ModelsState, Removal } from './types';

const makeState = (models: Model[], activeModelIds = {}): ModelsState => {
  const modelsById: ModelsState['modelsById'] = {};
  for (const model of models) modelsById[model.type] = { ...modelsById[model.type], [model.id]: model };
  return { ...initialModelsState, modelsById, activeModelIds };
};
const asRoot = (models: ModelsState) => ({ models }) as RootState;

const stored = { id: '1', type: 'lists', lastFetchedAt: 1, title: 'Coast', tags: ['a'] };
const waiting = { ...stored, title: 'Mine', pendingSave: true };
const fetched = { ...stored, lastFetchedAt: 2, title: 'Theirs' };
const photo = {
  id: '1',
  type: 'mediaItems',
  mediaType: 'Photo',
  mediaUrl: 'file://a',
  path: 'a',
  media: null,
};
const byId: Removal[] = [{ key: 'id', value: '1' }];

test.each<[string, Model, Model | undefined, Removal[], Model | undefined]>([
  [
    'an equal model keeps the stored one',
    stored,
    { ...stored, lastFetchedAt: 2, tags: ['a'] },
    [],
    { ...stored, lastFetchedAt: 2 },
  ],
  [
    'another replaces it whole',
    stored,
    { id: '1', type: 'lists', title: 'B' },
    [],
    { id: '1', type: 'lists', title: 'B' },
  ],
  ['a waiting copy stays', waiting, fetched, [], waiting],
  ['unless it is removed', waiting, fetched, byId, fetched],
  ['a waiting copy covers the server model', stored, waiting, [], waiting],
  ['a removed model goes', stored, undefined, byId, undefined],
  ['others stay', stored, undefined, [{ key: 'id', value: '2' }], stored],
  ['a removal may name any field', stored, undefined, [{ key: 'title', value: 'Coast' }], undefined],
  [
    'an unprocessed photo keeps its local file',
    photo,
    { ...photo, mediaUrl: null, path: undefined, caption: 'x' },
    [],
    { ...photo, caption: 'x' },
  ],
])('%s', (_name, old, incoming, removals, result) => {
  const { type } = old;
  const action = updateModelsById(incoming && { [type]: { 1: incoming } }, { [type]: removals });
  expect(modelsReducer(makeState([old]), action).modelsById[type]['1']).toEqual(result);
});

test('child lists are replaced one by one', () => {
  const state = makeState([], { reviews: { users: { 1: ['a'], 2: ['b'] }, campgrounds: { 1: ['c'] } } });
  const next = modelsReducer(
    state,
    updateActiveModels({ reviews: { users: { 1: [] } }, lists: { users: { 1: ['d'] } } }),
  );
  expect(next.activeModelIds).toEqual({
    reviews: { users: { 1: [], 2: ['b'] }, campgrounds: { 1: ['c'] } },
    lists: { users: { 1: ['d'] } },
  });
});

test('what waits or uploads shows in the lists of its parents', () => {
  const client = { pendingSave: true, authorId: '9' };
  const state = makeState(
    [
      { ...client, id: 'client_1', type: 'reviews', subjectId: '5' },
      { ...client, id: '3', type: 'reviews', subjectId: '5', markedForDelete: true },
      { ...client, id: 'client_2', type: 'listItems', listId: '7' },
      { ...photo, subjectId: '5', authorId: '9' },
      { ...photo, id: '2', subjectId: '5', subjectType: 'water-stations' },
      { ...photo, id: '4', subjectId: '5', mediaUrl: 'https://a', media: {} },
    ],
    { reviews: { campgrounds: { 5: ['8'] } } },
  );
  expect(selectActiveModelIds(asRoot(state))).toEqual({
    reviews: { campgrounds: { 5: ['8', 'client_1'] }, users: { 9: ['client_1'] } },
    listItems: { lists: { 7: ['client_2'] } },
    mediaItems: { campgrounds: { 5: ['1'] }, 'water-stations': { 5: ['2'] }, users: { 9: ['1'] } },
  });
});

test('views keep their identity while nothing in them changed', () => {
  const state = makeState([
    stored,
    { ...waiting, id: '2', markedForDelete: true },
    { id: '1', type: 'users' },
  ]);
  const displayed = selectDisplayedModels(asRoot(state));
  expect(Object.keys(displayed.lists)).toEqual(['1']);
  const next = modelsReducer(state, updateModelsById({ users: { 2: { id: '2', type: 'users' } } }));
  expect(selectDisplayedModels(asRoot(next)).lists).toBe(displayed.lists);
  expect(selectModelsPendingSave(asRoot(next))).toBe(selectModelsPendingSave(asRoot(state)));
  expect(selectActiveModelIds(asRoot(next))).toBe(state.activeModelIds);
  expect(modelsReducer(state, { type: 'UPDATE_UI' })).toBe(state);
});

test.each([
  [{ mediaType: 'Photo', mediaUrl: 'a', media: {} }, true],
  [{ mediaType: 'Photo', mediaUrl: 'a', media: null }, false],
  [{ mediaType: 'Video', mediaUrl: 'https://youtube.example/a' }, true],
  [{ mediaType: 'Video', mediaUrl: 'file://a' }, false],
  [{}, false],
])('the upload of %j is complete: %s', (item, isComplete) => {
  expect(isUploadComplete(item)).toBe(isComplete);
});
