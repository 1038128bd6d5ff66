import { type RefObject, useEffect, useRef } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { blanketScreenView } from '@/services/analytics/eventNames';
import { buildRouteParams, type TrackedRoute } from '@/services/analytics/tracking/routeParams';
import { dispatch } from '@/services/storeAccess';
import { updateActiveScreen } from '@/store/ui/uiSlice';

interface ScreenViewTracking {
  /** Flipped by the navigator on every change of its state. */
  navStateChangeToggle: boolean;
  navigationRef: RefObject<{ getCurrentRoute(): TrackedRoute | undefined } | null>;
}

export function useBlanketAppScreenViewTracking({ navStateChangeToggle, navigationRef }: ScreenViewTracking) {
  const trackedName = useRef<string>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the toggle is the signal to look again
  useEffect(() => {
    const route = navigationRef.current?.getCurrentRoute();
    if (route?.name === trackedName.current) return;
    trackedName.current = route?.name;
    if (route?.name) dispatch(updateActiveScreen(route.name));
    AnalyticsService.event(blanketScreenView, buildRouteParams(route));
  }, [navStateChangeToggle, navigationRef]);
}
