import { useContext, useEffect, useRef } from 'react';
import { MapContext } from '@/map/contexts/MapContext';
import type { Bounds } from '@/map/geo/types';
import type { CameraPadding } from '@/platform/map';

const FRAME_MS = 250;

/** A search begins and ends with the whole area in view, wherever the user has moved the map. */
export function useFrameOnSearch(isSearching: boolean, bounds: Bounds | undefined, padding: CameraPadding) {
  const { camera } = useContext(MapContext);
  const wasSearching = useRef(isSearching);
  useEffect(() => {
    if (wasSearching.current === isSearching) return;
    wasSearching.current = isSearching;
    const { paddingTop = 0, paddingRight = 0, paddingBottom = 0, paddingLeft = 0 } = padding;
    const sides = [paddingTop, paddingRight, paddingBottom, paddingLeft];
    if (bounds?.[0]?.length) camera?.current?.fitBounds(bounds[0], bounds[1], sides, FRAME_MS);
  }, [camera, isSearching, bounds, padding]);
}
