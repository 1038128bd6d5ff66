import { useAppStore } from '@/store/react';
import { replaceStop } from '../commands/replaceStop';
import { undoable } from '../commands/undo';
import { selectWaypointToReplace } from '../state/tripUISelectors';
import type { TripPlace } from '../types';
import { useCommitChange } from './useCommitChange';

/** Puts a place where the stop is that was marked to be replaced. */
export function useReplaceWaypoint() {
  const { getState } = useAppStore();
  const commit = useCommitChange();
  return (place: TripPlace) => {
    // The change of the mode clears the mark.
    const stop = selectWaypointToReplace(getState());
    return commit(
      (tripId) => undoable((addUndo) => replaceStop({ tripId, place, stop, order: stop?.order, addUndo })),
      'Looks like we had some difficulty replacing that stop',
    );
  };
}
