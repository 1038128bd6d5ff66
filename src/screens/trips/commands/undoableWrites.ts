import isEqual from 'lodash/isEqual';
import mapValues from 'lodash/mapValues';
import omitBy from 'lodash/omitBy';
import {
  type Changeset,
  type Draft,
  deleteTrip,
  deleteVehicle,
  getWriteResult,
  postTrip,
  postVehicle,
  postWaypoint,
  removeWaypoint,
  type WriteCommand,
  type WriteResult,
} from '@/actions/write';
import { patchInTurn } from '@/actions/write/patchInTurn';
import { NoConnectionError, QuarvelError } from '@/api/errors';
import type { Resources } from '@/store/models/resources';
import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { generateClientId } from '@/utils/clientIds';
import { TRIP_SAVE_ERROR } from '../constants';
import type { AddUndo, CreatedType } from '../state/tripUndoSlice';

type Post = (draft: Draft<CreatedType>) => WriteCommand<{ id: string }>;

export const creations = {
  trips: { post: postTrip as Post, remove: deleteTrip },
  vehicles: { post: postVehicle as Post, remove: deleteVehicle },
  waypoints: {
    post: ((stop: Draft<'waypoints'>) => postWaypoint(stop, { id: String(stop.tripId) })) as Post,
    remove: removeWaypoint,
  },
};

/** Creates a model on the server, or throws. Without `addUndo` it goes when its parent does. */
export const create =
  <Type extends CreatedType>(fields: Draft<Type>, addUndo?: AddUndo): AppThunk<Promise<Resources[Type]>> =>
  async (dispatch, getState) => {
    const draft = { ...fields, clientId: generateClientId() } as Draft<CreatedType>;
    const isSent = !selectIsOffline(getState());
    const result = await dispatch(getWriteResult(creations[draft.type].post(draft)));
    if (result.status === 'stored' && result.model) {
      const { id } = result.model;
      addUndo?.({ remove: { type: draft.type, id } });
      return result.model as Resources[Type];
    }
    const error = result.status === 'failed' ? result.error : undefined;
    if (error && !(error instanceof NoConnectionError)) throw error;
    // The server may have it all the same.
    if (isSent) addUndo?.({ remove: draft });
    throw new QuarvelError(TRIP_SAVE_ERROR);
  };

/** Changes a model on the server. What it was before is restored with the rest when the whole change fails. */
export const change =
  <Type extends CreatedType>(
    changeset: Changeset<Type>,
    former: Partial<Resources[Type]> | undefined,
    addUndo?: AddUndo,
  ): AppThunk<Promise<WriteResult<Resources[Type]>>> =>
  async (dispatch, getState) => {
    const { id, type } = changeset;
    const known = { ...former, id, type } as Record<string, unknown>;
    const changed = omitBy(changeset, (value, name) => isEqual(value, known[name]));
    if (former && Object.keys(changed).length > 0 && !selectIsOffline(getState())) {
      const restored = mapValues(changed, (_, name) => known[name] ?? null);
      addUndo?.({ restore: { ...restored, id, type } as Changeset<CreatedType> });
    }
    return dispatch(getWriteResult(patchInTurn(changeset)));
  };
