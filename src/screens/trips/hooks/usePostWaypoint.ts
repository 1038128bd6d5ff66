import { postWaypoint } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import { useAppDispatch } from '@/store/react';
import type { TripPlace } from '../types';
import { useCommitChange } from './useCommitChange';

/** Adds a stop to the displayed trip. Without an order the server finds its place. */
export function usePostWaypoint() {
  const dispatch = useAppDispatch();
  const commit = useCommitChange();
  return (place: TripPlace, order: number | null = null) =>
    commit(async (tripId) => {
      const stop = await dispatch(postWaypoint(place, { id: tripId }, order));
      if (!stop) throw new QuarvelError('unable to create waypoint');
    }, 'Looks like we had some difficulty adding that stop');
}
