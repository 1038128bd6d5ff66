import type { Trip, Vehicle } from '@/store/models/resources';
import type { TripEdit, TripStop } from '../types';

/** A saved trip as the forms edit it. Round trips end where they start: all their other stops are on the way. */
export function getSettingsValues(
  { targetDriveTime, ...trip }: Trip,
  stops: TripStop[],
  vehicle?: Vehicle,
): TripEdit {
  const [start, ...others] = stops;
  const destination = trip.roundTrip ? undefined : others.pop();
  return {
    trip: { ...trip, ...(targetDriveTime && { targetDriveTime: targetDriveTime / 60 }) },
    vehicle,
    waypoint: { start, destination },
    waypoints: others,
    formerStops: stops,
  };
}
