/*
 * Decodes again only when the route string changes, so other renders get the same array and
 * effects that depend on it stay quiet.
 */
import { useMemo } from 'react';
import type { LngLat } from '@/map/geo/types';
import { useAppSelector } from '@/store/react';
import { decodeRoute } from '../helpers/decodeRoute';
import { selectDisplayedTrip } from '../state/displayedTrip';

/** The displayed trip's route as [longitude, latitude] pairs. */
export function useDecodedRoute(): LngLat[] {
  const route = useAppSelector(selectDisplayedTrip)?.route;
  return useMemo(() => decodeRoute(route), [route]);
}
