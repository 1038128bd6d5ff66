import type { Draft } from '@/actions/writeQueue/clientResource';
import { createWaitable } from '@/actions/writeQueue/createWaitable';
import { deleteClientModel } from '@/actions/writeQueue/deleteClientModel';
import type { Changeset } from '@/actions/writeQueue/modelPatch';
import { patchClientModel } from '@/actions/writeQueue/patchClientModel';
import { isDeletedUnsent } from '@/actions/writeQueue/storedModels';
import { storeWaiting } from '@/actions/writeQueue/storeWaiting';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import type { Model } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';

export const postListItem = (item: Draft): WriteCommand =>
  writeCommand(async (dispatch) => (await dispatch(createWaitable(item))).result);

/** Adds items to a list, all at once. What can't be sent now waits. */
export const postAssociatedListItems =
  (list: Model, listItems: Draft[]): AppThunk =>
  (dispatch, getState) => {
    if (isDeletedUnsent(getState(), list)) return;
    // All are kept before the first is sent, so that closing the app loses none.
    const waiting = listItems.map((item) =>
      isClientId(item.id) ? item : dispatch(storeWaiting({ ...item, listId: list.id })),
    );
    for (const item of waiting) dispatch(postListItem(item)).catch(() => undefined);
  };

/** Creates a list, or sends one that has been waiting; its items follow. */
export const postList = (list: Draft, listItems: Draft[] = []): WriteCommand =>
  writeCommand(async (dispatch) => {
    const { result, parent, children } = await dispatch(createWaitable(list));
    if (parent) dispatch(postAssociatedListItems(parent, [...children, ...listItems]));
    return result;
  });

export const patchList = (changeset: Changeset) => patchClientModel(`lists/${changeset.id}`, changeset);
export const patchListItems = (changeset: Changeset) =>
  patchClientModel(`list-items/${changeset.id}`, changeset);

export const deleteList = (id: string) => deleteClientModel(`lists/${id}`);
export const deleteListItem = (id: string) => deleteClientModel(`list-items/${id}`);
