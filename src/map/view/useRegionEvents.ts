import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { CameraState } from '@/platform/map';
import { useMapEventContext } from '../contexts/MapEventContext';
import { mapStateToRegionFeature, type RegionFeature } from '../geo/camera';

const SETTLED_MS = 750;

interface RegionHandlers {
  /** Called on every camera change. */
  onRegionIsChanging?(region: RegionFeature): void;
  /** Called once for each movement, when it has ended. */
  onRegionDidChange?(region: RegionFeature): void;
}

/** Turns the camera events of a map view into one "changing" per step and one "did change" per movement. */
export function useRegionEvents(handlers: RegionHandlers) {
  const { watchOnRegionIsChanging, watchOnRegionDidChange } = useMapEventContext();
  const latest = useRef({ ...handlers, watchOnRegionIsChanging, watchOnRegionDidChange });
  useEffect(() => {
    latest.current = { ...handlers, watchOnRegionIsChanging, watchOnRegionDidChange };
  });

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hadGesture = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  const settle = useCallback((region: RegionFeature) => {
    clearTimeout(timer.current);
    timer.current = undefined;
    if (hadGesture.current) region.properties.isUserInteraction = true;
    hadGesture.current = false;
    latest.current.onRegionDidChange?.(region);
    latest.current.watchOnRegionDidChange?.(region);
  }, []);

  return useMemo(
    () => ({
      onCameraChanged(state: CameraState) {
        if (state.gestures.isGestureActive) hadGesture.current = true;
        const region = mapStateToRegionFeature(state);
        latest.current.onRegionIsChanging?.(region);
        latest.current.watchOnRegionIsChanging?.(region);
        clearTimeout(timer.current);
        timer.current = setTimeout(settle, SETTLED_MS, region);
      },
      onMapIdle(state: CameraState) {
        if (timer.current !== undefined) settle(mapStateToRegionFeature(state));
      },
    }),
    [settle],
  );
}
