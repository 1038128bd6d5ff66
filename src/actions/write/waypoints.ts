import { getModelAssociations } from '@/actions/writeQueue/associations';
import { firstOfType } from '@/actions/writeQueue/firstOfType';
import { deleteModel } from '@/actions/writeQueue/modelDelete';
import { postModel } from '@/actions/writeQueue/modelPost';
import { rehydrateModels } from '@/actions/writeQueue/rehydrateModels';
import { removeStoredModel } from '@/actions/writeQueue/storedModels';
import { getMoment, hasLostParent } from '@/actions/writeQueue/writeClock';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import type { Draft } from '@/store/models/drafts';
import { selectDisplayedModels, selectModelsByTypeById } from '@/store/models/modelsSelectors';
import type { Waypoint } from '@/store/models/resources';
import { buildWaypointFromSource, type WaypointSource } from './buildWaypointFromSource';
import { patchInTurn } from './patchInTurn';

const isWaypoint = (source: WaypointSource | Draft<'waypoints'>): source is Draft<'waypoints'> =>
  source.type === 'waypoints';

/** Adds a stop to a trip: a waypoint as it is, or one made from a place, campground or fuel station. */
export const postWaypoint = (
  source: WaypointSource | Draft<'waypoints'>,
  trip: { id: string },
  order?: number | null,
  clientId?: string,
): WriteCommand<Waypoint> =>
  writeCommand(async (dispatch, getState) => {
    const waypoint = isWaypoint(source) ? source : buildWaypointFromSource(source, trip, order);
    const body = { ...waypoint, ...(clientId && { clientId }) };
    const sentAt = getMoment();
    const result = await dispatch(postModel(body).run);
    if (result.status !== 'stored') return result;
    const target = firstOfType(result.model, 'waypoints');
    // The trip may have been deleted meanwhile, its stops with it.
    if (!target || hasLostParent(target, selectModelsByTypeById(getState()), sentAt))
      return { status: 'failed' };
    const associations = getModelAssociations(getState, body);
    dispatch(rehydrateModels({ models: result.model, targetModel: target, associations }));
    return { status: 'stored', model: target };
  });

interface WaypointEdit {
  trip: { id: string };
  waypointChangeset: Partial<Draft<'waypoints'>> & { id: string };
  /** The new place of the stop, when it moves. */
  subject?: WaypointSource;
  order?: number | null;
}

export const patchWaypoint = ({ trip, order, waypointChangeset, subject }: WaypointEdit) =>
  patchInTurn<'waypoints'>({
    ...(subject && buildWaypointFromSource(subject, trip, order)),
    ...waypointChangeset,
    type: 'waypoints',
  });

/** Removes a stop, though the trip may be left with one. */
export const removeWaypoint = (id: string): WriteCommand<unknown> =>
  writeCommand<unknown>(async (dispatch) => {
    const result = await dispatch(deleteModel({ type: 'waypoints', id }).run);
    if (result.status === 'stored' && result.model) dispatch(removeStoredModel('waypoints', id));
    return result;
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
    return dispatch(removeWaypoint(id).run);
  });
