import { useCallback, useEffect, useState } from 'react';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { Trip } from '@/store/models/resources';

/** Greets a trip that has just been built with recommended stops, once. */
export function useCelebration({ recommendStops }: Trip) {
  const { setParams } = useSafeNavigation();
  const { isNewTrip } = useRouteParams<'TripSummaryScreen'>();
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (!isNewTrip || !recommendStops) return;
    setIsShown(true);
    setParams({ isNewTrip: false });
  }, [isNewTrip, recommendStops, setParams]);
  return { isShown, dismiss: useCallback(() => setIsShown(false), []) };
}
