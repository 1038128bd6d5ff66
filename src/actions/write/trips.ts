import { getModelAssociations } from '@/actions/writeQueue/associations';
import type { Draft } from '@/actions/writeQueue/clientResource';
import { deleteModel } from '@/actions/writeQueue/modelDelete';
import { type Changeset, patchModel } from '@/actions/writeQueue/modelPatch';
import { postModel } from '@/actions/writeQueue/modelPost';
import { rehydrateModels } from '@/actions/writeQueue/rehydrateModels';
import { removeStoredModel } from '@/actions/writeQueue/storedModels';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { selectDisplayedModels } from '@/store/models/modelsSelectors';
import type { Model } from '@/store/models/types';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { firstObject } from '@/utils/objects';
import { buildWaypointFromSource, type WaypointSource } from './buildWaypointFromSource';

export const postTrip = (trip: Draft): WriteCommand =>
  writeCommand(async (dispatch, getState) => {
    const result = await dispatch(postModel('trips', trip).run);
    if (result.status !== 'stored') return result;
    const target = firstObject<Model>(result.model?.trips);
    if (!target) return { status: 'failed' };
    if (!selectIsAuthenticated(getState())) return { status: 'stored' };
    const associations = getModelAssociations(getState, target);
    dispatch(rehydrateModels({ models: result.model, targetModel: target, associations }));
    return { status: 'stored', model: target };
  });

export const patchTrip = (changeset: Changeset) => patchModel(`trips/${changeset.id}`, changeset);

export const deleteTrip = (id: string): WriteCommand<unknown> =>
  writeCommand<unknown>(async (dispatch, getState) => {
    const result = await dispatch(deleteModel(`trips/${id}`).run);
    if (result.status === 'stored' && result.model) {
      dispatch(
        rehydrateModels({
          targetModel: { id, type: 'trips' },
          associations: getModelAssociations(getState, { id, type: 'trips' }),
          removeFromModels: {
            trips: [{ key: 'id', value: id }],
            waypoints: [{ key: 'tripId', value: id }],
          },
        }),
      );
    }
    return result;
  });

/** Adds a stop to a trip: a waypoint as it is, or one made from a place, campground or fuel station. */
export const postWaypoint = (source: WaypointSource, trip: { id: string }, order?: number): WriteCommand =>
  writeCommand(async (dispatch, getState) => {
    const body = (
      source.type === 'waypoints' ? source : buildWaypointFromSource(source, trip, order)
    ) as Draft;
    const result = await dispatch(postModel('waypoints', body).run);
    if (result.status !== 'stored') return result;
    const target = firstObject<Model>(result.model?.waypoints);
    if (!target) return { status: 'failed' };
    const associations = getModelAssociations(getState, body);
    dispatch(rehydrateModels({ models: result.model, targetModel: target, associations }));
    return { status: 'stored', model: target };
  });

interface WaypointEdit {
  trip: { id: string };
  waypointChangeset: Partial<Model> & { id: string };
  /** The new place of the stop, when it moves. */
  subject?: WaypointSource;
  order?: number;
}

export const patchWaypoint = ({ trip, order, waypointChangeset, subject }: WaypointEdit) =>
  patchModel(`waypoints/${waypointChangeset.id}`, {
    ...(subject && buildWaypointFromSource(subject, trip, order)),
    ...waypointChangeset,
    type: 'waypoints',
  });

export const deleteWaypoint = (id: string): WriteCommand<unknown> =>
  writeCommand<unknown>(async (dispatch, getState) => {
    const waypoints = selectDisplayedModels(getState()).waypoints ?? {};
    const waypoint = waypoints[id];
    if (!waypoint) return { status: 'failed' };
    if (Object.values(waypoints).filter(({ tripId }) => tripId === waypoint.tripId).length <= 2) {
      dispatch(
        showPrompt({
          title: 'Your trip needs at least two waypoints.',
          description: 'Edit your waypoints in Trip Settings, or add stops to your trip.',
          rightButtonConfig: { label: 'Got it', action: () => undefined },
        }),
      );
      return { status: 'failed' };
    }
    const result = await dispatch(deleteModel(`waypoints/${id}`).run);
    if (result.status === 'stored' && result.model) dispatch(removeStoredModel('waypoints', id));
    return result;
  });
