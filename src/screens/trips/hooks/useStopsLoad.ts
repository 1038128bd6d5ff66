import { useEffect, useState } from 'react';
import { getTripWaypoints } from '@/actions/fetch';
import { type Fetched, useFetched } from '@/components/fetched';
import { useAppSelector } from '@/store/react';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';

/** Loads the stops of the displayed trip unless they are there. Once they are, a later load does not count. */
export function useStopsLoad(): Fetched {
  const tripId = useAppSelector(selectDisplayedTripId);
  const fetched = useFetched(tripId ? getTripWaypoints(tripId) : null);
  const { state, load } = fetched;
  const [isReady, setIsReady] = useState(state === 'loaded');
  useEffect(() => {
    if (state === 'unasked') load();
    if (state !== 'loaded') return;
    // The answer is recorded a moment before the stops are stored.
    const timer = setTimeout(() => setIsReady(true));
    return () => clearTimeout(timer);
  }, [state, load]);
  if (isReady) return { ...fetched, state: 'loaded' };
  return state === 'loaded' ? { ...fetched, state: 'loading' } : fetched;
}
