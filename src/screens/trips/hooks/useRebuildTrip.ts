import { useAppDispatch } from '@/store/react';
import { rebuildTrip } from '../commands/rebuildTrip';
import { makeTripUpdate } from '../commands/updateTrip';
import type { TripValues } from '../types';
import { useCommitChange } from './useCommitChange';

/** Recommends new stops in place of those that are not locked, after saving changed settings. */
export function useRebuildTrip() {
  const dispatch = useAppDispatch();
  const commit = useCommitChange();
  return (lockedIds: string[], values?: TripValues) => {
    const update = values && makeTripUpdate(values);
    return commit(async (tripId) => {
      if (update) await dispatch(update());
      await dispatch(rebuildTrip(lockedIds, tripId));
    }, 'Looks like we had some difficulty rebuilding that trip');
  };
}
