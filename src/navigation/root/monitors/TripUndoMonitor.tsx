import { useEffect } from 'react';
import { takeBack } from '@/screens/trips/commands/undo';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { useAppStateCallbacks } from './useAppStateCallbacks';

/** Takes back what a failed change of a trip has left on the server, once its user and the connection are back. */
export function TripUndoMonitor() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectCurrentUserId);
  const isOffline = useAppSelector(selectIsOffline);
  const onForeground = () => void dispatch(takeBack());
  useAppStateCallbacks({ onForeground });
  useEffect(() => {
    if (userId && !isOffline) void dispatch(takeBack());
  }, [dispatch, userId, isOffline]);
  return null;
}
