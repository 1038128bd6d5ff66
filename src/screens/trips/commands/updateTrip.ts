import compact from 'lodash/compact';
import { deleteWaypoint } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import type { Trip } from '@/store/models/resources';
import { selectTrips } from '@/store/models/selectors';
import type { AppThunk } from '@/store/types';
import { DESTINATION_ORDER, TRIP_SAVE_ERROR } from '../constants';
import { getTripStops } from '../state/displayedTrip';
import type { TripEdit, TripPlace, TripStop } from '../types';
import { createStops } from './createStop';
import { getTripAttributes } from './getTripAttributes';
import { replaceStop } from './replaceStop';
import { rememberVehicle, saveVehicle } from './saveVehicle';
import { undoable } from './undo';
import { change } from './undoableWrites';

/** Removes stops of a trip, which keeps two in any case. Throws when another one is still there. */
const deleteStops =
  (tripId: string, ids: string[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const remove = async (id: string) => dispatch(deleteWaypoint(id));
    // The last one goes alone: whether the trip can spare it is known when the others are gone.
    const results = await Promise.allSettled(ids.slice(0, -1).map(remove));
    results.push(...(await Promise.allSettled(ids.slice(-1).map(remove))));
    for (const result of results) if (result.status === 'rejected') throw result.reason;
    const stops = getTripStops(getState(), tripId);
    if (stops.length > 2 && stops.some(({ id }) => ids.includes(id))) throw new QuarvelError(TRIP_SAVE_ERROR);
  };

interface Saved {
  trip: Trip;
  /** The same values with every new place as the stop that it has become. */
  values: TripEdit;
}

/** Everything but the removal of stops: a failure here loses none. */
const applyValues = (values: TripEdit): AppThunk<Promise<Saved>> =>
  undoable((addUndo) => async (dispatch, getState) => {
    const { trip, vehicle, waypoint, waypoints, formerStops } = values;
    const tripId = String(trip.id);
    const vehicleId = vehicle && (await dispatch(saveVehicle(vehicle, addUndo)));

    const [first, ...others] = formerStops;
    const replaceEnd = (place: TripPlace | null | undefined, stop: TripStop | undefined, order: number) =>
      dispatch(replaceStop({ tripId, place, stop, order, addUndo }));
    const start = await replaceEnd(waypoint.start, first, 0);
    const last = others.at(-1);
    const destination = trip.roundTrip
      ? undefined
      : await replaceEnd(waypoint.destination, last, Math.max(DESTINATION_ORDER, last?.order ?? 0));
    const stops = await dispatch(createStops(compact([start, ...waypoints, destination]), tripId, addUndo));

    const former = selectTrips(getState())?.[tripId];
    const attributes = getTripAttributes(trip, vehicleId);
    const result = await dispatch(change(attributes, former, addUndo));
    if (result.status !== 'stored' || !result.model) throw new QuarvelError(TRIP_SAVE_ERROR);
    dispatch(rememberVehicle(vehicle, vehicleId));
    return {
      trip: result.model,
      values: {
        ...values,
        ...(vehicle && { vehicle: { ...vehicle, id: vehicleId } }),
        waypoint: { start: start && stops[0], destination: destination && stops.at(-1) },
        waypoints: stops.slice(start ? 1 : 0, destination ? -1 : undefined),
      },
    };
  });

/**
 * Changes a trip to the given values, and throws when that fails. A second try starts from what `onSaved` was given,
 * so that no stop is added twice.
 */
export const updateTrip =
  (values: TripEdit, onSaved?: (values: TripEdit) => void): AppThunk<Promise<Trip>> =>
  async (dispatch) => {
    const saved = await dispatch(applyValues(values));
    onSaved?.(saved.values);

    const { waypoint, waypoints } = saved.values;
    const kept = new Set(compact([waypoint.start, waypoint.destination, ...waypoints]).map(({ id }) => id));
    // Only those that the user has seen: another device may have added some since.
    const onTheWay = values.formerStops.slice(1, values.trip.roundTrip ? undefined : -1).map(({ id }) => id);
    const removed = onTheWay.filter((id) => !kept.has(id));
    await dispatch(deleteStops(String(values.trip.id), removed));
    return saved.trip;
  };

/** An update that can be tried again: what an earlier attempt has saved is not saved twice. */
export function makeTripUpdate(values: TripEdit): () => AppThunk<Promise<Trip>> {
  let unsaved = values;
  const keepSaved = (saved: TripEdit) => {
    unsaved = saved;
  };
  return () => updateTrip(unsaved, keepSaved);
}
