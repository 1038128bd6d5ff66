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

/** The displayed trip as it is when its settings open. A trip doesn't bring its vehicle, so that is fetched first. */
export function useSettingsStart() {
  const trip = useAppSelector(selectDisplayedTrip);
  const stops = useAppSelector(selectWaypointsForDisplayedTrip);
  const vehicle = useAppSelector(selectVehicleForDisplayedTrip);
  const [values, setValues] = useState<TripValues>();

  const missingStops = trip && stops.length === 0 ? getTripWaypoints(trip.id) : null;
  const missingVehicle = trip?.vehicleId && !vehicle ? getVehicle(trip.vehicleId) : null;
  const fetched = useFetched(values ? null : (missingStops ?? missingVehicle));
  const { state, load } = fetched;
  useEffect(load, [load]);

  if (trip && !values && (state === 'loaded' || state === 'missing'))
    setValues(getSettingsValues(trip, stops, vehicle));
  return { values, fetched };
}
