import { makeTripUpdate } from '../commands/updateTrip';
import type { TripEdit } from '../types';
import { useCommitChange } from './useCommitChange';

export function useUpdateBlankTripSettings() {
  const commit = useCommitChange();
  return (values: TripEdit) => {
    const update = makeTripUpdate(values);
    return commit(update, 'Looks like we had some difficulty updating your trip settings');
  };
}
