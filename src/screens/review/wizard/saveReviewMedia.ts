import uniqBy from 'lodash/uniqBy';
import { deleteMediaItem, patchMediaItem, postAssociatedMediaItems } from '@/actions/write';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { getStoredModel } from '@/actions/writeQueue/storedModels';
import { getModelPath, getWritePath } from '@/api/paths';
import type { MediaItem } from '@/store/models/resources';
import type { RequestError } from '@/store/requests/types';
import type { AppThunk } from '@/store/types';
import { generateClientId, isClientId } from '@/utils/clientIds';
import type { DraftMedia } from '../reviewUISlice';
import type { ReviewDraft } from './ReviewDraft';
import { getRefusal, isWritten, throwFault, write } from './writeOutcome';

type Step = AppThunk<Promise<RequestError[]>>;
type Identified = DraftMedia & { id: string };

/** Media are sorted by this wherever they are shown. */
export const withMediaOrder = (media: DraftMedia[]) =>
  media.map((item, index) => ({ ...item, reviewMediaOrder: index + 1 }));

const isUnsent = ({ id }: DraftMedia) => !id || isClientId(getCurrentId(id));

/** Only what the user can change: the draft's copy of the rest may be out of date. */
const toChangeset = ({ id, mediaType, caption, reviewMediaOrder }: Identified) => ({
  id: getCurrentId(id),
  type: 'mediaItems' as const,
  mediaType,
  caption,
  reviewMediaOrder,
});

const describe = (errors: RequestError[][]) => uniqBy(errors.flat(), ({ title, detail }) => detail ?? title);

const deleteRemoved =
  (draft: ReviewDraft): Step =>
  async (dispatch, getState) => {
    const kept = new Set(draft.get().mediaItems.map(({ id }) => id && getCurrentId(id)));
    const remove = async (item: Identified) => {
      const id = getCurrentId(item.id);
      if (kept.has(id) || !getStoredModel(getState(), 'mediaItems', id)) return [];
      const result = await dispatch(write(deleteMediaItem(id)));
      return isWritten(result) ? [] : getRefusal(getState(), 'DELETE', getModelPath({ ...item, id }));
    };
    const stored = draft.saved.mediaItems.filter((item): item is Identified => Boolean(item.id));
    return describe(await Promise.all(stored.map(remove)));
  };

const postAdded =
  (draft: ReviewDraft): Step =>
  async (dispatch, getState) => {
    const { review, mediaItems } = draft.get();
    const items = withMediaOrder(mediaItems).map((item) =>
      item.id ? item : { ...item, clientId: generateClientId() },
    );
    const unsent = items.filter(isUnsent);
    if (unsent.length === 0) return [];
    // Those that were refused before wait in the queue, with their captions of then.
    for (const item of unsent)
      if (item.id) await dispatch(write(patchMediaItem(toChangeset(item as Identified))));

    const parent = {
      id: getCurrentId(String(review.id)),
      type: 'reviews',
      subjectId: review.subjectId ?? draft.campgroundId,
    };
    const results = await dispatch(postAssociatedMediaItems(parent, unsent));
    const getStored = (item: DraftMedia & { clientId?: string }) =>
      getStoredModel(getState(), 'mediaItems', getCurrentId(item.id ?? item.clientId ?? '')) as
        | MediaItem
        | undefined;
    draft.replaceMedia(items.map((item) => getStored(item) ?? item));

    const errors = unsent.map((item, index) => {
      const result = results[index] ?? { status: 'failed' };
      throwFault(result);
      const stored = getStored(item);
      if (stored && isWritten(result)) draft.noteSent(toChangeset(stored));
      const clientId = item.id ?? (item as { clientId?: string }).clientId;
      return isWritten(result) ? [] : getRefusal(getState(), 'POST', `${getWritePath(item)}/${clientId}`);
    });
    return describe(errors);
  };

const patchKept =
  (draft: ReviewDraft): Step =>
  async (dispatch, getState) => {
    const patch = async (item: Identified) => {
      const changeset = toChangeset(item);
      if (draft.isSent(changeset)) return [];
      const result = await dispatch(write(patchMediaItem(changeset)));
      if (!isWritten(result)) return getRefusal(getState(), 'PATCH', getModelPath(changeset));
      draft.noteSent(changeset);
      return [];
    };
    const kept = withMediaOrder(draft.get().mediaItems).filter((item): item is typeof item & Identified =>
      Boolean(item.id),
    );
    return describe(await Promise.all(kept.map(patch)));
  };

/**
 * Brings the media of an edited review to the server, or into the queue. Gives what was refused; another call sends
 * only what is still open.
 */
export const saveReviewMedia =
  (draft: ReviewDraft): Step =>
  async (dispatch) => {
    for (const step of [deleteRemoved, postAdded, patchKept]) {
      const errors = await dispatch(step(draft));
      if (errors.length > 0) return errors;
    }
    return [];
  };
