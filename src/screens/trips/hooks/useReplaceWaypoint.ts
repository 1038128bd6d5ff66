import { useAppStore } from '@/store/react';
import { replaceStop } from '../commands/replaceStop';
import { selectWaypointToReplace } from '../state/tripUISelectors';
import type { TripPlace } from '../types';
import { useCommitChange } from './useCommitChange';

/** Puts a place where the stop is that was marked to be replaced. */
export function useReplaceWaypoint() {
  const { dispatch, getState } = useAppStore();
  const commit = useCommitChange();
  return (place: TripPlace) => {
    // The change of the mode clears the mark.
    const marked = selectWaypointToReplace(getState());
    const replace = replaceStop(place, marked);
    return commit(
      (tripId) => dispatch(replace(tripId)),
      'Looks like we had some difficulty replacing that stop',
    );
  };
}
