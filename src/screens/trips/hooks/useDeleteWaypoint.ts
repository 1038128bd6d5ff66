import { deleteWaypoint } from '@/actions/write';
import { useCommitChange } from './useCommitChange';
import { useDeleteWaypointBySubjectPrompt } from './useDeleteWaypointBySubjectPrompt';

export const REMOVAL_FAILED = 'Looks like we had some difficulty removing that stop';

/** Removes a stop once the user has said so again. `onDeleted` runs as soon as the removal has begun. */
export function useDeleteWaypoint() {
  const commit = useCommitChange();
  const confirm = useDeleteWaypointBySubjectPrompt();
  return (id: string, onDeleted?: () => void) =>
    confirm(() => {
      void commit(() => deleteWaypoint(id), REMOVAL_FAILED);
      onDeleted?.();
    });
}
