/*
 * Draws the map card of a fuel station that was found for the trip, with a button that turns the
 * station into a stop.
 */
import { ActionButton } from '@/components';
import type { FuelStation } from '@/store/models/resources';
import { useAppDispatch } from '@/store/react';
import { usePostWaypoint } from '../hooks/usePostWaypoint';
import { updateTripUI } from '../state/updateTripUI';
import { BigRigLine, TripMapCard } from './TripMapCard';

/** A fuel station that can become a stop. */
export function FuelStationCarouselCard({ result }: { result: FuelStation }) {
  const dispatch = useAppDispatch();
  const addStop = usePostWaypoint();
  // The station results are cleared before the request starts, so the carousel goes back to the
  // trip's stops without waiting for the answer.
  const add = () => {
    dispatch(updateTripUI({ selectedFuelStationCarouselResult: null, fuelStationResults: null }));
    void addStop(result);
  };
  return (
    <TripMapCard name={result.name}>
      {result.bigRig && <BigRigLine />}
      <ActionButton
        id="add"
        eventID="trip_fuel_stop_add"
        icon="search"
        size="mediumLarge"
        label="Add To Trip"
        onPress={add}
      />
    </TripMapCard>
  );
}
