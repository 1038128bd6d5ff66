import { getReview } from '@/actions/fetch';
import type { Draft } from '@/actions/writeQueue/clientResource';
import { createWaitable } from '@/actions/writeQueue/createWaitable';
import { deleteClientModel } from '@/actions/writeQueue/deleteClientModel';
import type { Changeset } from '@/actions/writeQueue/modelPatch';
import { patchClientModel } from '@/actions/writeQueue/patchClientModel';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { postAssociatedMediaItems } from './mediaItems';

/** Creates a review, or sends one that has been waiting; its media follow in their order. */
export const postReview = (review: Draft, mediaItems: Draft[] = []): WriteCommand =>
  writeCommand(async (dispatch) => {
    const { result, parent, children } = await dispatch(createWaitable(review));
    if (!parent) return result;
    const media = [...children.filter(({ type }) => type === 'mediaItems'), ...mediaItems];
    const sending = dispatch(postAssociatedMediaItems(parent, media));
    if (result.status === 'stored') {
      // A refused photo stays in the queue; the review itself is published.
      sending.catch(() => undefined).then(() => dispatch(getReview(parent.id)));
      AnalyticsService.event('create_review');
    } else {
      await sending;
    }
    return result;
  });

export const patchReview = (changeset: Changeset) => patchClientModel(`reviews/${changeset.id}`, changeset);

export const deleteReview = (id: string) => deleteClientModel(`reviews/${id}`);
