import { useEffect, useState } from 'react';
import { getVehicle } from '@/actions/fetch';
import { useFetched } from '@/components/fetched';
import { useAppSelector } from '@/store/react';
import { useStopsLoad } from '../hooks/useStopsLoad';
import {
  selectDisplayedTrip,
  selectVehicleForDisplayedTrip,
  selectWaypointsForDisplayedTrip,
} from '../state/displayedTrip';
import type { TripEdit } from '../types';
import { getSettingsValues } from './getSettingsValues';

/** The displayed trip as it is when its settings open. A trip doesn't bring its vehicle, so that is fetched first. */
export function useSettingsStart() {
  const trip = useAppSelector(selectDisplayedTrip);
  const stops = useAppSelector(selectWaypointsForDisplayedTrip);
  const vehicle = useAppSelector(selectVehicleForDisplayedTrip);
  const [values, setValues] = useState<TripEdit>();

  const isOpen = values !== undefined;
  const stopsFetch = useStopsLoad();
  const vehicleFetch = useFetched(!isOpen && trip?.vehicleId && !vehicle ? getVehicle(trip.vehicleId) : null);
  const { load } = vehicleFetch;
  useEffect(load, [load]);
  const awaited = [stopsFetch, vehicleFetch].find(({ state }) => state !== 'loaded' && state !== 'missing');

  if (trip && !isOpen && !awaited) setValues(getSettingsValues(trip, stops, vehicle));
  return { values, fetched: awaited ?? stopsFetch };
}
