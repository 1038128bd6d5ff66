import { organizeStops } from '../commands/organizeStops';
import type { TripStop } from '../types';
import { useCommitChange } from './useCommitChange';

/** Saves the stops in their new sequence. */
export function useOrganizeWaypoints() {
  const commit = useCommitChange();
  return (stops: TripStop[]) =>
    commit(() => organizeStops(stops), 'Looks like we had some difficulty organizing those stops');
}
