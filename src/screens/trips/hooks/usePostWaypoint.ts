import { createStop } from '../commands/createStop';
import { undoable } from '../commands/undo';
import type { TripPlace } from '../types';
import { useCommitChange } from './useCommitChange';

/** Adds a stop to the displayed trip. Without an order the server finds its place. */
export function usePostWaypoint() {
  const commit = useCommitChange();
  return (place: TripPlace, order: number | null = null) =>
    commit(
      (tripId) => undoable((addUndo) => createStop(place, tripId, order, addUndo)),
      'Looks like we had some difficulty adding that stop',
    );
}
