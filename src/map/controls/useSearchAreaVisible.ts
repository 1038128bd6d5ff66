import { useEffect, useState } from 'react';
import { useMapEventContext } from '../contexts/MapEventContext';
import { useAppliedSearch, useMapState } from '../contexts/SearchMapContext';
import { MIN_SEARCH_ZOOM_LEVEL } from '../search/constants';

const SHOW_DELAY_MS = 300;

/** True once the user has moved the map and it has come to rest near enough. */
export function useSearchAreaVisible(): boolean {
  const { canSearchRegion } = useAppliedSearch();
  const { zoomLevel = 0 } = useMapState();
  const { regionIsChanging } = useMapEventContext();
  const mayShow = Boolean(!regionIsChanging && canSearchRegion && zoomLevel > MIN_SEARCH_ZOOM_LEVEL);
  const [isVisible, setIsVisible] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another zoom starts the wait anew.
  useEffect(() => {
    if (!mayShow) return setIsVisible(false);
    const timer = setTimeout(() => setIsVisible(true), SHOW_DELAY_MS);
    return () => clearTimeout(timer);
  }, [mayShow, zoomLevel]);
  return mayShow && isVisible;
}
