import { connectFakeApi } from '@/actions/testing/createTestStore';
import { updateModelsById } from '@/store/models/modelActions';
import type { Model } from '@/store/models/types';
import {
  addMediaCaptionForReviewUI,
  addMediaForReviewUI,
  deleteMediaForReviewUI,
  startReviewDraft,
  updateReviewUI,
} from '../reviewUISlice';
import { ReviewDraft } from './ReviewDraft';
import { saveReviewMedia, sendLateMedia } from './saveReviewMedia';

jest.mock('@/services/files', () => ({
  moveFile: async () => true,
  statFile: async (path: string) => (path.includes('/uploads/') ? undefined : { path }),
}));
jest.mock('@/actions/uploads/moveUpload', () => ({
  ...jest.requireActual('@/actions/uploads/moveUpload'),
  moveUpload: (item: object) => async () => item,
}));
jest.mock('@/platform/firebaseStorage', () => ({ firebaseStorage: { putFile: async () => ({}) } }));

const pick = (name: string) => ({
  type: 'mediaItems' as const,
  clientId: `client_${name}`,
  mediaType: 'Photo',
  mediaUrl: `/tmp/${name}.jpg`,
  path: `/tmp/${name}.jpg`,
  caption: name,
});

/** A review with one photo, "Old", opened for an edit. */
function openReview() {
  const { api, store } = connectFakeApi();
  const photo = { reviewId: '50', subjectId: '7', authorId: '1', mediaType: 'Photo', caption: 'Old' };
  const item = { ...photo, id: '51', type: 'mediaItems', mediaUrl: 'https://photos.test/51' } as const;
  const review = { id: '50', type: 'reviews', subjectId: '7', authorId: '1' } as const;
  api.resources.set('50', { id: '50', path: 'reviews', attributes: { subjectId: '7' } });
  api.resources.set('51', { id: '51', path: 'photos', attributes: photo });
  store.dispatch(updateModelsById({ reviews: { 50: review as Model }, mediaItems: { 51: item as Model } }));
  store.dispatch(startReviewDraft('7'));
  store.dispatch(addMediaForReviewUI([item]));
  store.dispatch(updateReviewUI(review));
  const draft = new ReviewDraft(store);
  const save = async () => {
    const saving = store.dispatch(saveReviewMedia(draft));
    await api.answerAll();
    return saving;
  };
  const getCaptions = () =>
    [...api.resources.values()]
      .filter(({ path }) => path === 'photos')
      .map(({ attributes }) => attributes.caption);
  return { api, store, draft, save, getCaptions };
}

test('a new caption and a new photo are saved together', async () => {
  const { store, save, getCaptions } = openReview();
  store.dispatch(addMediaCaptionForReviewUI('https://photos.test/51', 'New'));
  store.dispatch(addMediaForReviewUI([pick('one')]));
  expect(await save()).toEqual([]);
  expect(getCaptions()).toEqual(['New', 'one']);
});

test('a photo that was deleted elsewhere keeps nothing else from being saved', async () => {
  const { api, store, save, getCaptions } = openReview();
  api.resources.delete('51');
  store.dispatch(addMediaForReviewUI([pick('other')]));
  expect(await save()).toEqual([]);
  expect(getCaptions()).toEqual(['other']);
});

test('a refused photo is sent again with its latest caption; one that had arrived can still be taken out', async () => {
  const { api, store, save, getCaptions } = openReview();
  store.dispatch(addMediaForReviewUI([pick('refused'), pick('arrived')]));
  const receive = api.receive.bind(api);
  api.receive = (exchange) => {
    if (exchange.config.data?.includes('"refused"')) api.nextStatus = 422;
    receive(exchange);
  };
  expect(await save()).toEqual([expect.objectContaining({ detail: 'Try again.' })]);
  expect(getCaptions()).toEqual(['Old', 'arrived']);

  store.dispatch(addMediaCaptionForReviewUI('/tmp/refused.jpg', 'Mended'));
  store.dispatch(deleteMediaForReviewUI('/tmp/arrived.jpg'));
  expect(await save()).toEqual([]);
  expect(getCaptions()).toEqual(['Old', 'Mended']);
});

test('photos that come once their review is saved follow it, after the others', async () => {
  const { api, store, draft, save, getCaptions } = openReview();
  const close = draft.follow();
  draft.addMedia([pick('early')]);
  await save();
  const follow = async () => {
    const sending = store.dispatch(sendLateMedia(draft));
    await api.answerAll();
    await sending;
  };
  close();
  draft.discard();
  draft.addMedia([pick('late')]);
  await follow();
  expect(getCaptions()).toEqual(['Old', 'early']);

  draft.isPosted = true;
  await follow();
  await follow();
  expect(getCaptions()).toEqual(['Old', 'early', 'late']);
  const late = [...api.resources.values()].find(({ attributes }) => attributes.caption === 'late');
  expect(late?.attributes).toMatchObject({ reviewId: '50', authorId: '1', reviewMediaOrder: 3 });
});
