/*
 * Decides when to say that the route has changed. One effect compares the stops with the former
 * ones, another watches for the end of an update, and both report to a reducer that turns the
 * toast on once it has seen the two.
 */
import xorBy from 'lodash/xorBy';
import { useCallback, useEffect, useReducer } from 'react';
import { usePrevious } from '@/components';
import { useAppSelector } from '@/store/react';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { selectTripIsUpdating } from '../state/tripUISelectors';

interface ToastState {
  isShowingToast: boolean;
  /** A stop came or went that is no fuel stop. */
  routeChangedExceptFuel: boolean;
  updatingComplete: boolean;
}

const initialState: ToastState = {
  isShowingToast: false,
  routeChangedExceptFuel: false,
  updatingComplete: false,
};

type ToastAction = { type: 'UPDATE_TOAST_STATE'; payload: Partial<ToastState> };

/** The toast waits for both, whichever comes first. */
export function toastReducer(state: ToastState, { payload }: ToastAction): ToastState {
  // Both flags are reset as the toast turns on, so hiding it does not bring it straight back.
  const next = { ...state, ...payload };
  return next.routeChangedExceptFuel && next.updatingComplete
    ? { ...initialState, isShowingToast: true }
    : next;
}

/** Whether to say that the route has changed since the stops were recommended. */
export function useRouteChangeToast() {
  const [{ isShowingToast }, dispatch] = useReducer(toastReducer, initialState);
  const stops = useAppSelector(selectWaypointsForDisplayedTrip);
  const formerStops = usePrevious(stops);
  useEffect(() => {
    // Keeps the stops found in just one of the lists: going from 1, 2 to 2, 3 leaves 1 and 3.
    // Comparing by id means that a new order or edited fields leave nothing.
    if (xorBy(stops, formerStops, 'id').some(({ waypointType }) => waypointType !== 'fuel_station'))
      dispatch({ type: 'UPDATE_TOAST_STATE', payload: { routeChangedExceptFuel: true } });
  }, [stops, formerStops]);

  const isUpdating = useAppSelector(selectTripIsUpdating);
  const wasUpdating = usePrevious(isUpdating);
  useEffect(() => {
    // Only the step from true to false counts, so a first render that is not updating does not
    // pass for a finished update.
    if (wasUpdating && !isUpdating)
      dispatch({ type: 'UPDATE_TOAST_STATE', payload: { updatingComplete: true } });
  }, [isUpdating, wasUpdating]);

  const hide = useCallback(
    () => dispatch({ type: 'UPDATE_TOAST_STATE', payload: { isShowingToast: false } }),
    [],
  );
  return { isShowingToast, hide };
}
