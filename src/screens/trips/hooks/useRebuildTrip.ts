import { useAppDispatch } from '@/store/react';
import { rebuildTrip } from '../commands/rebuildTrip';
import { updateTrip } from '../commands/updateTrip';
import type { TripValues } from '../types';
import { useCommitChange } from './useCommitChange';

/** Recommends new stops in place of those that are not locked, after saving changed settings. */
export function useRebuildTrip() {
  const dispatch = useAppDispatch();
  const commit = useCommitChange();
  return (lockedIds: string[], values?: TripValues) => {
    let unsaved = values;
    const keepSaved = (saved: TripValues) => {
      unsaved = saved;
    };
    return commit(async (tripId) => {
      if (unsaved) await dispatch(updateTrip(unsaved, keepSaved));
      await dispatch(rebuildTrip(lockedIds, tripId));
    }, 'Looks like we had some difficulty rebuilding that trip');
  };
}
