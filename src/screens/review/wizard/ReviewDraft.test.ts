import { createTestStore } from '@/actions/testing/createTestStore';
import { startReviewDraft } from '../reviewUISlice';
import { ReviewDraft } from './ReviewDraft';

test('photos and answers that come late stay with their own review', () => {
  const store = createTestStore();
  const open = (campgroundId: string) => {
    store.dispatch(startReviewDraft(campgroundId));
    const draft = new ReviewDraft(store);
    draft.follow();
    return draft;
  };
  const first = open('7');
  const second = open('8');
  first.addMedia([{ type: 'mediaItems', mediaType: 'Photo', mediaUrl: '/tmp/7.jpg' }]);
  first.update({ id: '50' });
  expect(second.get()).toMatchObject({ mediaItems: [] });
  expect(second.get().review).toEqual({});

  second.discard();
  first.resume();
  expect(store.getState().reviewUI).toMatchObject({
    mediaItems: [{ mediaUrl: '/tmp/7.jpg' }],
    review: { id: '50' },
  });
});
