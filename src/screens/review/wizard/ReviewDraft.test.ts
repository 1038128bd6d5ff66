import { createTestStore } from '@/actions/testing/createTestStore';
import { startReviewDraft } from '../reviewUISlice';
import { ReviewDraft } from './ReviewDraft';

test('photos that the picker gives late stay with their own review', () => {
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
  expect(second.get().mediaItems).toEqual([]);

  second.discard();
  first.resume();
  expect(store.getState().reviewUI.mediaItems).toMatchObject([{ mediaUrl: '/tmp/7.jpg' }]);
});
