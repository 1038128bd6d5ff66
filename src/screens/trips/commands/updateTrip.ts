import compact from 'lodash/compact';
import { patchTrip } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import type { Trip } from '@/store/models/resources';
import { selectTrips } from '@/store/models/selectors';
import type { AppThunk } from '@/store/types';
import { DESTINATION_ORDER, TRIP_SAVE_ERROR } from '../constants';
import { getTripStops } from '../state/displayedTrip';
import type { TripPlace, TripStop, TripValues } from '../types';
import { createStops } from './createStop';
import { deleteStops } from './deleteStops';
import { getTripAttributes } from './getTripAttributes';
import { replaceTripEnd } from './replaceTripEnd';
import { saveVehicle } from './saveVehicle';
import { undoable } from './undo';

interface Saved {
  trip: Trip;
  /** The same values with every new place as the stop that it has become. */
  values: TripValues;
}

/** Everything but the removal of stops: a failure here loses none. */
const applyValues = (values: TripValues, stops: TripStop[]): AppThunk<Promise<Saved>> =>
  undoable((addUndo) => async (dispatch, getState) => {
    const { trip, vehicle, waypoint, waypoints } = values;
    const tripId = String(trip.id);
    const vehicleId = vehicle && (await dispatch(saveVehicle(vehicle, addUndo)));

    const [first, ...others] = stops;
    const start = await dispatch(
      replaceTripEnd({ tripId, place: waypoint.start, stop: first, order: 0, addUndo }),
    );
    const last = trip.roundTrip ? undefined : others.at(-1);
    const destinationOrder = Math.max(DESTINATION_ORDER, last?.order ?? 0);
    const destination = trip.roundTrip
      ? waypoint.destination
      : await dispatch(
          replaceTripEnd({
            tripId,
            place: waypoint.destination,
            stop: last,
            order: destinationOrder,
            addUndo,
          }),
        );
    const places = compact(waypoints);
    const onTheWay = await dispatch(
      createStops({ places, tripId, destinationOrder: last?.order ?? undefined, addUndo }),
    );

    const former = selectTrips(getState())?.[tripId];
    if (former) addUndo(patchTrip(former));
    const saved = await dispatch(patchTrip(getTripAttributes(trip, vehicleId)));
    if (!saved) throw new QuarvelError(TRIP_SAVE_ERROR);
    return {
      trip: saved,
      values: {
        ...values,
        ...(vehicle && { vehicle: { ...vehicle, id: vehicleId } }),
        waypoint: { start, destination },
        waypoints: onTheWay as TripPlace[],
      },
    };
  });

/**
 * Changes a trip to the given values, and throws when that fails. A second try starts from what `onSaved` was given,
 * so that no stop is added twice.
 */
export const updateTrip =
  (values: TripValues, onSaved?: (values: TripValues) => void): AppThunk<Promise<Trip>> =>
  async (dispatch, getState) => {
    const tripId = String(values.trip.id);
    const stops = getTripStops(getState(), tripId);
    const saved = await dispatch(applyValues(values, stops));
    onSaved?.(saved.values);

    const { waypoint, waypoints } = saved.values;
    const kept = new Set(compact([waypoint.start, waypoint.destination, ...waypoints]).map(({ id }) => id));
    const onTheWay = stops.slice(1, values.trip.roundTrip ? undefined : -1).map(({ id }) => id);
    await dispatch(
      deleteStops(
        tripId,
        onTheWay.filter((id) => !kept.has(id)),
      ),
    );
    return saved.trip;
  };

/** An update that can be tried again: what an earlier attempt has saved is not saved twice. */
export function makeTripUpdate(values: TripValues): () => AppThunk<Promise<Trip>> {
  let unsaved = values;
  const keepSaved = (saved: TripValues) => {
    unsaved = saved;
  };
  return () => updateTrip(unsaved, keepSaved);
}
