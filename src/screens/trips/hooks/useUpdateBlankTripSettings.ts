import { useAppDispatch } from '@/store/react';
import { updateTrip } from '../commands/updateTrip';
import type { TripValues } from '../types';
import { useCommitChange } from './useCommitChange';

export function useUpdateBlankTripSettings() {
  const dispatch = useAppDispatch();
  const commit = useCommitChange();
  return (values: TripValues) => {
    let unsaved = values;
    const keepSaved = (saved: TripValues) => {
      unsaved = saved;
    };
    return commit(
      () => dispatch(updateTrip(unsaved, keepSaved)),
      'Looks like we had some difficulty updating your trip settings',
    );
  };
}
