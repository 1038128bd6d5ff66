/** @jest-environment node */
import { login } from '@/actions/session/login';
import { createTestStore, setReachable, type TestStore } from '@/actions/testing/createTestStore';
import { type Backend, startBackend } from '@/actions/testing/startBackend';
import { pollUpload } from '@/actions/uploads/pollUpload';
import {
  type Draft,
  deleteList,
  patchListItems,
  patchReview,
  postCampground,
  postDumpStation,
  postList,
  postReview,
  postWaterStation,
} from '@/actions/write';
import { commitModelsPendingSave } from '@/actions/write/commitModelsPendingSave';
import { get } from '@/api/requests';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { Model, ModelsById } from '@/store/models/types';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { RootState } from '@/store/types';

const mockFiles = new Set<string>();
let mockBackend: Backend;
jest.mock('@/services/files', () => ({
  moveFile: async (from: string, to: string) => mockFiles.delete(from) && Boolean(mockFiles.add(to)),
  statFile: async (path: string) => (mockFiles.has(path) ? { path } : undefined),
  deleteFile: async (path: string) => mockFiles.delete(path),
}));
jest.mock('@/platform/firebaseStorage', () => ({
  firebaseStorage: {
    putFile: async (_path: string, _storagePath: string, { mediaItemId }: { mediaItemId: string }) =>
      fetch(`${mockBackend.address}/storage/upload?folder=media&name=a.jpg&mediaItemId=${mediaItemId}`, {
        method: 'POST',
        body: 'a picture',
      }),
  },
}));

let store: TestStore;

beforeAll(async () => {
  mockBackend = await startBackend({ places: 20, processingMs: 0 });
});
afterAll(() => mockBackend.close());

async function until(isReached: () => unknown) {
  for (let wait = 0; !isReached(); wait++) {
    if (wait > 400) throw new Error('It did not happen within four seconds');
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

async function fetchModels(path: string, type: string): Promise<Model[]> {
  const answer = await store.dispatch(get<{ models: ModelsById } | null>(path));
  return Object.values(answer?.data?.models[type] ?? {});
}

test('what was written without a connection is on the server once after a restart and a reconnect', async () => {
  store = createTestStore({});
  setReachable(store, true);
  await store.dispatch(login({ grantType: 'password', username: 'new@quarvel.test', password: 'campfire' }));
  const authorId = selectCurrentUserId(store.getState());
  const places = await store.dispatch(get<{ data: { locationId: string }[] }>('locations/search-results'));
  const campgroundId = String(places?.data.data[0].locationId);
  mockFiles.add('/tmp/a.jpg');

  setReachable(store, false);
  const location = { name: 'Hidden Creek', latitude: 44, longitude: -121 };
  await store.dispatch(postCampground({ ...location, type: 'campgrounds', category: 'dispersed' }));
  await store.dispatch(postWaterStation({ ...location, type: 'waterStations' }));
  await store.dispatch(postDumpStation({ ...location, type: 'dumpStations' }));
  const item: Draft<'listItems'> = { type: 'listItems', campgroundId };
  await store.dispatch(postList({ type: 'lists', authorId, title: 'Summer' }, [item]));
  await store.dispatch(
    postReview(
      {
        type: 'reviews',
        authorId,
        subjectId: campgroundId,
        subjectType: 'Campground',
        rating: 4,
        body: 'Calm',
      },
      [{ type: 'mediaItems', mediaType: 'Photo', mediaUrl: '/tmp/a.jpg', path: '/tmp/a.jpg' }],
    ),
  );
  const waiting = selectModelsPendingSave(store.getState());
  expect(waiting.map(({ type }) => type).sort()).toEqual([
    'campgrounds',
    'dumpStations',
    'listItems',
    'lists',
    'mediaItems',
    'reviews',
    'waterStations',
  ]);

  store = createTestStore(JSON.parse(JSON.stringify(store.getState())) as RootState);
  setReachable(store, true);
  store.dispatch(commitModelsPendingSave());
  await until(() => selectModelsPendingSave(store.getState()).length === 0);
  await until(() => store.getState().uploadQueue.queue.length > 0);

  const [list, ...otherLists] = await fetchModels(`users/${authorId}/lists`, 'lists');
  expect([list, otherLists]).toMatchObject([{ title: 'Summer', itemsCount: 1 }, []]);
  const [listed] = await fetchModels(`lists/${list.id}/items`, 'listItems');
  const [review, ...otherReviews] = await fetchModels(`users/${authorId}/reviews`, 'reviews');
  expect([review, otherReviews]).toMatchObject([{ subjectId: campgroundId, body: 'Calm' }, []]);
  const [photo] = await fetchModels(`users/${authorId}/media-items`, 'mediaItems');
  expect(photo).toMatchObject({ reviewId: review.id });
  await store.dispatch(pollUpload(photo.id));
  expect([store.getState().uploadQueue.queue, mockFiles.size]).toEqual([[], 0]);

  await store.dispatch(patchListItems({ id: listed.id, type: 'listItems', note: 'Site 4' }));
  await store.dispatch(patchReview({ id: review.id, type: 'reviews', rating: 5 }));
  expect(await fetchModels(`lists/${list.id}/items`, 'listItems')).toMatchObject([{ note: 'Site 4' }]);
  expect(await fetchModels(`reviews/${review.id}`, 'reviews')).toMatchObject([{ rating: 5 }]);
  await store.dispatch(deleteList(list.id));
  expect(await fetchModels(`users/${authorId}/lists`, 'lists')).toEqual([]);
});
