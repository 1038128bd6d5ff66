import compact from 'lodash/compact';
import { getTrip } from '@/actions/fetch';
import { autopopulateTrip } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import type { Trip } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { DESTINATION_ORDER, RECOMMENDED_STOPS_ERROR } from '../constants';
import { isSavedStop, type TripPlace, type TripValues } from '../types';
import { createStop, createStops } from './createStop';
import { getTripAttributes } from './getTripAttributes';
import { rememberVehicle, saveVehicle } from './saveVehicle';
import { undoable } from './undo';
import { create } from './undoableWrites';

/** Creates a trip with its stops and vehicle. When something fails, nothing of it is left, and this throws. */
export const saveTrip = ({ trip, vehicle, waypoint, waypoints }: TripValues): AppThunk<Promise<Trip>> =>
  undoable((addUndo) => async (dispatch) => {
    const vehicleId = vehicle && (await dispatch(saveVehicle(vehicle, addUndo)));
    const saved = await dispatch(create(getTripAttributes(trip, vehicleId), addUndo));
    const { id } = saved;

    const createEnd = async (place: TripPlace | null | undefined, order: number) =>
      place && !isSavedStop(place)
        ? ((await dispatch(createStop(place, id, order))) as TripPlace)
        : undefined;
    const start = await createEnd(waypoint.start, 0);
    const destination = trip.roundTrip ? undefined : await createEnd(waypoint.destination, DESTINATION_ORDER);
    await dispatch(createStops(compact([start, ...waypoints, destination]), id));

    const isRecommended = trip.recommendStops && !trip.id;
    if (isRecommended && !(await dispatch(autopopulateTrip(id))))
      throw new QuarvelError(RECOMMENDED_STOPS_ERROR);
    await dispatch(getTrip(id));
    dispatch(rememberVehicle(vehicle, vehicleId));
    return saved;
  });
