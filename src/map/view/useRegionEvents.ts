import isEqual from 'lodash/isEqual';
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

const getView = ({ properties: { center, zoom } }: CameraState) => [center, zoom];

/** Turns the camera events of a map view into one "changing" per step and one "did change" per movement. */
export function useRegionEvents(handlers: RegionHandlers) {
  const { watchOnRegionIsChanging, watchOnRegionDidChange } = useMapEventContext();
  const latest = useRef({ ...handlers, watchOnRegionIsChanging, watchOnRegionDidChange });
  useEffect(() => {
    latest.current = { ...handlers, watchOnRegionIsChanging, watchOnRegionDidChange };
  });

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hadGesture = useRef(false);
  const lastSeen = useRef<CameraState>(undefined);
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
        lastSeen.current = state;
        if (state.gestures.isGestureActive) hadGesture.current = true;
        const region = mapStateToRegionFeature(state);
        latest.current.onRegionIsChanging?.(region);
        latest.current.watchOnRegionIsChanging?.(region);
        clearTimeout(timer.current);
        timer.current = setTimeout(settle, SETTLED_MS, region);
      },
      onMapIdle(state: CameraState) {
        // Android keeps changes to itself that follow another one at once, as the zoom does the centre.
        const isNews = lastSeen.current && !isEqual(getView(lastSeen.current), getView(state));
        if (!isNews && timer.current === undefined) return;
        lastSeen.current = state;
        const region = mapStateToRegionFeature(state);
        if (isNews) latest.current.onRegionIsChanging?.(region);
        settle(region);
      },
    }),
    [settle],
  );
}
