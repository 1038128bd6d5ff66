import { createContext, type PropsWithChildren, type RefObject, useRef } from 'react';
import type { LngLat } from '../geo/types';

/** The part of the map kit's camera that the app moves. */
export interface MapCamera {
  setCamera(stop: { centerCoordinate?: LngLat; zoomLevel?: number; animationDuration?: number }): void;
  flyTo(centre: LngLat, durationMs?: number): void;
  fitBounds(northEast: LngLat, southWest: LngLat, padding?: number | number[], durationMs?: number): void;
}

/** The part of the map kit's view that the app asks. */
export interface MapViewHandle {
  getCenter(): Promise<LngLat>;
  getZoom(): Promise<number>;
}

export interface MapReferences {
  map?: RefObject<MapViewHandle | null>;
  camera?: RefObject<MapCamera | null>;
}

/** Lets code around a map reach the view and the camera of the map below the provider. */
export const MapContext = createContext<MapReferences>({});

export function MapContextProvider({ children }: PropsWithChildren) {
  const references = useRef<MapReferences>(null);
  references.current ??= { map: { current: null }, camera: { current: null } };
  return <MapContext.Provider value={references.current}>{children}</MapContext.Provider>;
}
