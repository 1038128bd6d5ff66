import { QuarvelError } from '@/api/errors';
import { useAppDispatch } from '@/store/react';
import { reorderTrip } from '../commands/reorderTrip';
import type { TripStop } from '../types';
import { useCommitChange } from './useCommitChange';

/** Saves the stops in their new sequence. */
export function useOrganizeWaypoints() {
  const dispatch = useAppDispatch();
  const commit = useCommitChange();
  return (stops: TripStop[]) =>
    commit(async () => {
      if (!(await dispatch(reorderTrip(stops)))) throw new QuarvelError('Unable to move every stop');
    }, 'Looks like we had some difficulty organizing those stops');
}
