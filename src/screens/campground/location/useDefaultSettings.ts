import { useContext, useEffect, useRef, useState } from 'react';
import { MapContext } from '@/map/contexts/MapContext';
import type { CameraStop } from '@/platform/map';

const MOVE_MS = 250;

/** Sends the camera of the surrounding map to its place, once, when the map has loaded. */
export function useDefaultSettings(getSettings: () => CameraStop | undefined) {
  const { camera } = useContext(MapContext);
  const [isLoaded, setIsLoaded] = useState(false);
  const latest = useRef(getSettings);
  latest.current = getSettings;
  useEffect(() => {
    const settings = isLoaded ? latest.current() : undefined;
    if (settings) camera?.current?.setCamera({ ...settings, animationDuration: MOVE_MS });
  }, [isLoaded, camera]);
  return { onMapLoaded: () => setIsLoaded(true) };
}
