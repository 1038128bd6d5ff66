import { useCallback, useContext, useEffect, useState } from 'react';
import { MapContext } from '@/map/contexts/MapContext';
import type { LngLat } from '@/map/geo/types';
import type { ListedPlace } from '@/map/search/listedPlace';
import type { SelectedResult } from '@/map/search/types';

const FOLLOW_MS = 250;

export const selectPin = (id: string, coordinates?: LngLat): SelectedResult => ({
  id,
  coordinates,
  origin: 'map',
  type: 'campgroundSearchResults',
});

const selectPlace = ({ locationId, longitude, latitude }: ListedPlace) =>
  selectPin(
    locationId,
    longitude !== undefined && latitude !== undefined ? [longitude, latitude] : undefined,
  );

/** The selected place: the first one when the list no longer has it. */
export function usePinSelection(places: ListedPlace[]) {
  const first = places.length > 0 ? selectPlace(places[0]) : undefined;
  const [selected, setSelected] = useState(first);
  const isListed = places.some(({ locationId }) => locationId === selected?.id);
  if (selected && !isListed) setSelected(first);
  return [isListed ? selected : undefined, setSelected] as const;
}

/** Moves the map to each new selection. Gives what to call when its size changes, and once it is loaded. */
export function useFollowSelection(selected?: SelectedResult) {
  const { camera } = useContext(MapContext);
  const [isLoaded, setIsLoaded] = useState(false);
  const centerCoordinate = selected?.coordinates;
  const follow = useCallback(() => {
    if (!isLoaded || !centerCoordinate) return;
    camera?.current?.setCamera({ centerCoordinate, animationDuration: FOLLOW_MS });
  }, [camera, isLoaded, centerCoordinate]);
  useEffect(follow, [follow]);
  const onMapLoaded = useCallback(() => setIsLoaded(true), []);
  return { follow, onMapLoaded };
}
