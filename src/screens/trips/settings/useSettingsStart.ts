import { useEffect, useState } from 'react';
import { getTripWaypoints, getVehicle } from '@/actions/fetch';
import { useFetched } from '@/components/fetched';
import { useAppSelector } from '@/store/react';
import {
  selectDisplayedTrip,
  selectVehicleForDisplayedTrip,
  selectWaypointsForDisplayedTrip,
} from '../state/displayedTrip';
import type { TripValues } from '../types';
import { getSettingsValues } from './getSettingsValues';

function useLoaded(fetch: Parameters<typeof useFetched>[0]) {
  const fetched = useFetched(fetch);
  const { load } = fetched;
  useEffect(load, [load]);
  return fetched;
}

/** The displayed trip as it is when its settings open. A trip doesn't bring its vehicle, so that is fetched first. */
export function useSettingsStart() {
  const trip = useAppSelector(selectDisplayedTrip);
  const stops = useAppSelector(selectWaypointsForDisplayedTrip);
  const vehicle = useAppSelector(selectVehicleForDisplayedTrip);
  const [values, setValues] = useState<TripValues>();

  const isOpen = values !== undefined;
  const stopsFetch = useLoaded(!isOpen && trip && stops.length === 0 ? getTripWaypoints(trip.id) : null);
  const vehicleFetch = useLoaded(!isOpen && trip?.vehicleId && !vehicle ? getVehicle(trip.vehicleId) : null);
  const awaited = [stopsFetch, vehicleFetch].find(({ state }) => state !== 'loaded' && state !== 'missing');

  if (trip && !isOpen && !awaited) setValues(getSettingsValues(trip, stops, vehicle));
  return { values, fetched: awaited ?? stopsFetch };
}
