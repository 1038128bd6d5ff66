import { useContext, useRef, useState } from 'react';
import { MapContext } from '@/map/contexts/MapContext';
import type { RegionFeature } from '@/map/geo/camera';
import type { LngLat } from '@/map/geo/types';
import { useHandleOnRegionDidChange } from '@/map/search/useHandleOnRegionDidChange';
import type { CameraStop } from '@/platform/map';
import { isTooFarOut, keepIfUnmoved, type PinPosition } from './pinPosition';
import { useDevicePosition } from './useDevicePosition';

interface Options {
  /** Where the map opens, if that is known. */
  opening?: { centerCoordinate: LngLat; zoomLevel: number };
  onMovedByHand?(centre: LngLat): void;
}

/** A map that moves under a pin: what the pin points at, and ways to send it elsewhere. */
export function usePinMap({ opening, onMovedByHand }: Options) {
  const { map, camera } = useContext(MapContext);
  const [defaultSettings, setDefaultSettings] = useState(opening);
  const [isTooFar, setIsTooFar] = useState(isTooFarOut(opening?.zoomLevel));
  const storeRegion = useHandleOnRegionDidChange();
  const getDevicePosition = useDevicePosition();
  const journeys = useRef(0);
  const lastRead = useRef(opening?.centerCoordinate);

  /** The point under the pin at this moment. While there is no map yet, it is the one that the map will open on. */
  const readPin = async (): Promise<PinPosition | undefined> => {
    const atOpening = defaultSettings && {
      position: defaultSettings.centerCoordinate,
      zoomLevel: defaultSettings.zoomLevel,
    };
    const view = map?.current;
    if (!view) return atOpening;
    try {
      const [centre, zoomLevel] = await Promise.all([view.getCenter(), view.getZoom()]);
      lastRead.current = keepIfUnmoved(centre, lastRead.current);
      return { position: lastRead.current, zoomLevel };
    } catch {
      return atOpening;
    }
  };

  const goTo = (position: LngLat, { zoomLevel, animationDuration }: CameraStop) => {
    journeys.current++;
    if (camera?.current) {
      const stop = { centerCoordinate: position, zoomLevel, animationDuration };
      camera.current.setCamera({ ...stop, animationMode: 'flyTo' });
    } else {
      setDefaultSettings((settings) => ({
        centerCoordinate: position,
        zoomLevel: zoomLevel ?? settings?.zoomLevel ?? 0,
      }));
    }
  };

  /** Where the device is; nothing when the map was sent or moved elsewhere before that was found out. */
  const locate = async () => {
    const journey = ++journeys.current;
    const position = await getDevicePosition();
    return journeys.current === journey ? position : undefined;
  };

  const onRegionIsChanging = ({ geometry, properties }: RegionFeature) => {
    setIsTooFar(isTooFarOut(properties.zoomLevel));
    if (!properties.isUserInteraction) return;
    journeys.current++;
    onMovedByHand?.(geometry.coordinates as LngLat);
  };

  return {
    isTooFar,
    readPin,
    goTo,
    locate,
    mapProps: { defaultSettings, onRegionIsChanging, onRegionDidChange: storeRegion },
  };
}
