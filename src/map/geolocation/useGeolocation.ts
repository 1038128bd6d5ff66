/*
 * Gives components the stored geolocation and two ways to act on it: start the app's position
 * watch, or ask for one position now. A request tries the store first and reads a fresh fix when
 * nothing valid is there. New fixes go through handlePosition, whether read once or watched, so
 * they reach the store in the same way.
 */
import { useCallback } from 'react';
import { type GeoPosition, geolocation as platformGeolocation } from '@/platform/geolocation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/react';
import { QuarvelError } from '@/utils/errors';
import { type Resolver, resolver } from '@/utils/resolver';
import { stateForCoordinates, type USState } from '@/utils/usStates';
import { hasValidCoords } from '../geo/positions';
import { usePermissions } from '../permissions';
import { selectGeolocation } from './geolocationSlice';
import { handlePosition, startPositionWatch } from './positionWatch';

/**
 * The stored geolocation state fits this shape too, so it can be returned as it is.
 */
export interface PositionAnswer {
  position: GeoPosition;
  state?: USState;
}

const ONE_FIX = { enableHighAccuracy: false, timeoutMs: 3000, maximumAgeMs: 0 };
const ignore = () => undefined;

/** Where the user is, and the ways to find out. */
export function useGeolocation() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const geolocation = useAppSelector(selectGeolocation);
  const { checkPermission, requestPermission } = usePermissions();

  const attachListener = useCallback(() => dispatch(startPositionWatch()), [dispatch]);

  const readOneFix = useCallback(
    async (answer: Resolver<PositionAnswer>) => {
      try {
        const position = await platformGeolocation.getCurrentPosition(ONE_FIX);
        // Thrown inside the try, so it reaches the caller as a rejection, like an error of the
        // platform.
        if (!hasValidCoords(position)) throw new QuarvelError('Location not found');
        dispatch(handlePosition(position));
        answer.resolve({ position, state: stateForCoordinates(position.coords) });
      } catch (error) {
        answer.reject(new QuarvelError((error as Error).message));
      }
    },
    [dispatch],
  );

  /**
   * The stored position, else a fresh one. Fails when there is none to be had. A refused permission leaves the
   * caller without any answer: the user has the permission prompt in front of them.
   */
  const requestGeolocation = useCallback(async (): Promise<PositionAnswer> => {
    const answer = resolver<PositionAnswer>();
    if (await checkPermission('location')) {
      // Not awaited, and its failure is dropped: the answer doesn't depend on the watch.
      attachListener().catch(ignore);
      // Read from the store after the wait, as the value from the last render may be older by now.
      const stored = selectGeolocation(getState());
      if (hasValidCoords(stored.position)) return stored;
    }
    if (await requestPermission('location')) {
      // Not awaited, because it settles the answer itself, whether it succeeds or fails.
      readOneFix(answer);
      attachListener().catch(ignore);
    }
    return answer;
  }, [getState, checkPermission, requestPermission, attachListener, readOneFix]);

  return { requestGeolocation, attachListener, geolocation };
}
