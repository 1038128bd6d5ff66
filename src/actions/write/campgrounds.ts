import type { Draft } from '@/actions/writeQueue/clientResource';
import { createWaitable } from '@/actions/writeQueue/createWaitable';
import type { Changeset } from '@/actions/writeQueue/modelPatch';
import { patchClientModel } from '@/actions/writeQueue/patchClientModel';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import type { ClientResource } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { postListItem } from './lists';
import { postAssociatedMediaItems } from './mediaItems';
import { postReview } from './reviews';

/** Reviews, list items and gallery photos that were added while the server did not know their place. */
const postChildren =
  (place: ClientResource | { id: string; type: string }, children: ClientResource[]): AppThunk =>
  (dispatch) => {
    const ofType = (type: string) => children.filter((child) => child.type === type);
    const sending = [
      ...ofType('reviews').map((review) => dispatch(postReview(review))),
      ...ofType('listItems').map((item) => dispatch(postListItem(item))),
      dispatch(postAssociatedMediaItems(place, ofType('mediaItems'))),
    ];
    // What is refused stays in the queue.
    for (const request of sending) request.catch(() => undefined);
  };

const postPlace = (place: Draft): WriteCommand =>
  writeCommand(async (dispatch) => {
    const { result, parent, children } = await dispatch(createWaitable(place));
    if (parent && children.length > 0) dispatch(postChildren(parent, children));
    return result;
  });

export const postCampground = postPlace;
export const postWaterStation = postPlace;
export const postDumpStation = postPlace;

export const patchCampground = (changeset: Changeset) =>
  patchClientModel(`campgrounds/${changeset.id}`, changeset);
export const patchWaterStation = (changeset: Changeset) =>
  patchClientModel(`water-stations/${changeset.id}`, changeset);
export const patchDumpStation = (changeset: Changeset) =>
  patchClientModel(`dump-stations/${changeset.id}`, changeset);
