import omit from 'lodash/omit';
import { autopopulateTrip, patchWaypoint, type WaypointSource } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import { selectTrips } from '@/store/models/selectors';
import type { AppThunk } from '@/store/types';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import { RECOMMENDED_STOPS_ERROR, TRIP_SAVE_ERROR } from '../constants';
import { getNonFuelTripStops } from '../state/displayedTrip';
import type { TripStop } from '../types';

/** All that the server keeps of a stop. */
const toChangeset = (stop: TripStop) => omit(stop, ['meta', 'stopNumber']);

const invertLock =
  (stop: TripStop): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const waypointChangeset = { ...toChangeset(stop), locked: !stop.locked };
    const subject = stop.meta.subject as WaypointSource | undefined;
    const trip = { id: String(stop.tripId) };
    const saved = await dispatch(patchWaypoint({ trip, order: stop.order, waypointChangeset, subject }));
    if (!saved) throw new QuarvelError(TRIP_SAVE_ERROR);
  };

/** Has the server recommend the stops anew that are not among the locked ones. */
export const rebuildTrip =
  (lockedIds: string[], tripId?: string | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = tripId ?? selectDisplayedTripId(getState());
    if (!id || !selectTrips(getState())?.[id]?.recommendStops) return;
    const changed = getNonFuelTripStops(getState(), id).filter(
      (stop) => typeof stop.order === 'number' && Boolean(stop.locked) !== lockedIds.includes(stop.id),
    );
    // An unlocked stop may be replaced, so the server is not asked before it knows them all.
    const results = await Promise.allSettled(changed.map(async (stop) => dispatch(invertLock(stop))));
    for (const result of results) if (result.status === 'rejected') throw result.reason;
    if (!(await dispatch(autopopulateTrip(id)))) throw new QuarvelError(RECOMMENDED_STOPS_ERROR);
  };
