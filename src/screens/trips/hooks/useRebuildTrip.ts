import { rebuildTrip } from '../commands/rebuildTrip';
import { makeTripUpdate } from '../commands/updateTrip';
import type { TripEdit } from '../types';
import { useCommitChange } from './useCommitChange';

/** Recommends new stops in place of those that are not locked, after saving changed settings. */
export function useRebuildTrip() {
  const commit = useCommitChange();
  return (lockedIds: string[], values?: TripEdit) => {
    const update = values && makeTripUpdate(values);
    return commit(
      (tripId) => async (dispatch) => {
        if (update) await dispatch(update());
        await dispatch(rebuildTrip(lockedIds, tripId));
      },
      'Looks like we had some difficulty rebuilding that trip',
    );
  };
}
