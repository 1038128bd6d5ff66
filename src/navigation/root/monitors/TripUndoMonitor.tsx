import { useEffect } from 'react';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { useAppStateCallbacks } from './useAppStateCallbacks';

const takeBackTrips = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().tripUndo.steps.length === 0) return;
  const { takeBack } = await import('@/screens/trips/commands/undo');
  await dispatch(takeBack());
};

/** Takes back what a failed change of a trip has left on the server, once its user and the connection are back. */
export function TripUndoMonitor() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectCurrentUserId);
  const isOffline = useAppSelector(selectIsOffline);
  // What fails now is done at the next occasion.
  const onForeground = () => void dispatch(takeBackTrips()).catch(() => undefined);
  useAppStateCallbacks({ onForeground });
  useEffect(() => {
    if (userId && !isOffline) dispatch(takeBackTrips()).catch(() => undefined);
  }, [dispatch, userId, isOffline]);
  return null;
}
