import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getUserTrips } from '@/actions/fetch';
import { useFetched } from '@/components';
import { selectCurrentUser, selectCurrentUserTrips } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';

/** The user's trips, newest first, loaded anew each time the screen comes to the front. */
export function useOwnTrips() {
  const userId = useAppSelector(selectCurrentUser)?.id;
  const trips = useAppSelector(selectCurrentUserTrips);
  const fetched = useFetched(userId ? getUserTrips(userId) : null);
  const { refresh } = fetched;
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return { trips, fetched };
}
