import { useAppDispatch } from '@/store/react';
import { makeTripUpdate } from '../commands/updateTrip';
import type { TripValues } from '../types';
import { useCommitChange } from './useCommitChange';

export function useUpdateBlankTripSettings() {
  const dispatch = useAppDispatch();
  const commit = useCommitChange();
  return (values: TripValues) => {
    const update = makeTripUpdate(values);
    return commit(() => dispatch(update()), 'Looks like we had some difficulty updating your trip settings');
  };
}
