import { createContext, type PropsWithChildren, type RefObject, useRef } from 'react';
import type { CameraHandle, MapViewHandle } from '@/platform/map';

export type MapCamera = CameraHandle;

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
