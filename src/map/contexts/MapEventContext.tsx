/*
 * Shares one moving flag between a map and the controls over it: the map's change handlers set and
 * clear it, and readers of the context render again when it flips.
 */
import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';

interface MovedMap {
  properties?: { isUserInteraction?: boolean };
}

interface MapEvents {
  regionIsChanging?: boolean;
  watchOnRegionIsChanging?(region?: MovedMap): void;
  watchOnRegionDidChange?(region?: MovedMap): void;
}

/**
 * Without a provider the flag and both handlers are undefined, so callers need optional calls.
 */
const MapEventContext = createContext<MapEvents>({});

export const useMapEventContext = () => useContext(MapEventContext);

/** Tells the controls over a map whether it is moving. Only a move by the user ends the movement. */
export function MapEventContextProvider({ children }: PropsWithChildren) {
  const [regionIsChanging, setRegionIsChanging] = useState(false);
  const events = useMemo(
    () => ({
      regionIsChanging,
      watchOnRegionIsChanging: () => setRegionIsChanging(true),
      watchOnRegionDidChange: (region?: MovedMap) => {
        // Only an explicit false keeps the flag set; a call without a region or without the
        // property clears it.
        if (region?.properties?.isUserInteraction !== false) setRegionIsChanging(false);
      },
    }),
    [regionIsChanging],
  );
  return <MapEventContext.Provider value={events}>{children}</MapEventContext.Provider>;
}
