import { useAppStore } from '@/store/react';
import { replaceStop } from '../commands/replaceStop';
import { selectWaypointToReplace } from '../state/tripUISelectors';
import type { TripPlace } from '../types';
import { useCommitChange } from './useCommitChange';

/** Puts a place where the stop is that was marked to be replaced. */
export function useReplaceWaypoint() {
  const { getState } = useAppStore();
  const commit = useCommitChange();
  return (place: TripPlace) => {
    // The change of the mode clears the mark.
    const marked = selectWaypointToReplace(getState());
    return commit(replaceStop(place, marked), 'Looks like we had some difficulty replacing that stop');
  };
}
