import { createTestStore, setReachable } from '@/actions/testing/createTestStore';
import { FakeApi, flush } from '@/actions/testing/FakeApi';
import { postReview } from '@/actions/write';
import { quarvelModelInstance } from '@/api/clients';

const mockFiles = new Set<string>();
jest.mock('@/services/files', () => ({
  moveFile: async (from: string, to: string) => mockFiles.delete(from) && Boolean(mockFiles.add(to)),
  statFile: async (path: string) => (mockFiles.has(path) ? { path } : undefined),
  deleteFile: async (path: string) => mockFiles.delete(path),
}));
jest.mock('@/platform/firebaseStorage', () => ({ firebaseStorage: { putFile: async () => ({}) } }));
test('x', async () => {
  const store = createTestStore();
  const api = new FakeApi();
  quarvelModelInstance.defaults.adapter = api.adapter;
  setReachable(store, true);
  const d = store.dispatch;
  mockFiles.add('/tmp/a.jpg');
  store.dispatch(
    postReview({ type: 'reviews', title: 'r', subjectId: '7', authorId: '1' }, [
      { type: 'mediaItems', mediaType: 'Photo', path: '/tmp/a.jpg', mediaUrl: '/tmp/a.jpg' },
    ]),
  );
  for (let i = 0; i < 8; i++) {
    await flush();
    console.log(
      api.requests,
      JSON.stringify(store.getState().models.modelsById.mediaItems),
      [...mockFiles],
      store.getState().prompt.config?.title,
    );
    const [e] = api.exchanges;
    if (e) {
      api.receive(e);
      e.settle();
    }
  }
});
