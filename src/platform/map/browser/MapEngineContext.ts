import type { Map as MaplibreMap } from 'maplibre-gl';
import { createContext, useContext } from 'react';
import type { MapContents } from './MapContents';

export interface MapEngine {
  map: MaplibreMap;
  contents: MapContents;
  kit: typeof import('./maplibre');
}

export const MapEngineContext = createContext<MapEngine | undefined>(undefined);

/** For what stands inside a map view, which draws its children once the engine runs. */
export function useMapEngine(): MapEngine {
  const engine = useContext(MapEngineContext);
  if (!engine) throw new Error('Sources, layers and cameras belong inside a MapView.');
  return engine;
}
