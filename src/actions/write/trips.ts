import { getModelAssociations } from '@/actions/writeQueue/associations';
import { firstOfType } from '@/actions/writeQueue/firstOfType';
import { getRemovals } from '@/actions/writeQueue/getRemovals';
import { deleteModel } from '@/actions/writeQueue/modelDelete';
import { postModel } from '@/actions/writeQueue/modelPost';
import { rehydrateModels } from '@/actions/writeQueue/rehydrateModels';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { post } from '@/api/requests';
import type { Changeset, Draft } from '@/store/models/drafts';
import type { Trip } from '@/store/models/resources';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { patchInTurn } from './patchInTurn';

export const postTrip = (trip: Draft<'trips'>): WriteCommand<Trip> =>
  writeCommand(async (dispatch, getState) => {
    const result = await dispatch(postModel(trip).run);
    if (result.status !== 'stored') return result;
    const target = firstOfType(result.model, 'trips');
    if (!target) return { status: 'failed' };
    if (!selectIsAuthenticated(getState())) return { status: 'stored' };
    const associations = getModelAssociations(getState, target);
    dispatch(rehydrateModels({ models: result.model, targetModel: target, associations }));
    return { status: 'stored', model: target };
  });

export const patchTrip = (changeset: Changeset<'trips'>) => patchInTurn(changeset);

export const deleteTrip = (id: string): WriteCommand<unknown> =>
  writeCommand<unknown>(async (dispatch, getState) => {
    const trip = { type: 'trips', id };
    const result = await dispatch(deleteModel(trip).run);
    if (result.status === 'stored' && result.model) {
      const associations = getModelAssociations(getState, trip);
      const removeFromModels = getRemovals(trip);
      dispatch(rehydrateModels({ targetModel: trip, associations, removeFromModels }));
    }
    return result;
  });

/** Has the server add campgrounds along the way. Gives whether it did: without an answer there are none. */
export const autopopulateTrip =
  (tripId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      return Boolean(await dispatch(post('autopopulate-trips', { type: 'autopopulate-trips', tripId })));
    } catch {
      return false;
    }
  };
