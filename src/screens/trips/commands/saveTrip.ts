import compact from 'lodash/compact';
import { getTrip } from '@/actions/fetch';
import { autopopulateTrip, deleteTrip, postTrip } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import type { Trip } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { generateClientId } from '@/utils/clientIds';
import { DESTINATION_ORDER, RECOMMENDED_STOPS_ERROR } from '../constants';
import { isSavedStop, type TripValues } from '../types';
import { create } from './create';
import { createStop, createStops } from './createStop';
import { getTripAttributes } from './getTripAttributes';
import { saveVehicle } from './saveVehicle';
import { undoable } from './undo';

/** Creates a trip with its stops and vehicle. When something fails, nothing of it is left, and this throws. */
export const saveTrip = ({ trip, vehicle, waypoint, waypoints }: TripValues): AppThunk<Promise<Trip>> =>
  undoable((addUndo) => async (dispatch) => {
    const vehicleId = vehicle && (await dispatch(saveVehicle(vehicle, addUndo)));
    const draft = { ...getTripAttributes(trip, vehicleId), clientId: generateClientId() };
    const saved = await dispatch(create({ post: postTrip(draft), remove: deleteTrip, addUndo }));
    const { id } = saved;

    const { start } = waypoint;
    const destination = trip.roundTrip ? undefined : waypoint.destination;
    if (start && !isSavedStop(start)) await dispatch(createStop(start, id, 0));
    if (destination && !isSavedStop(destination))
      await dispatch(createStop(destination, id, DESTINATION_ORDER));
    await dispatch(createStops({ places: compact(waypoints), tripId: id }));

    const isRecommended = trip.recommendStops && !trip.id;
    if (isRecommended && !(await dispatch(autopopulateTrip(id))))
      throw new QuarvelError(RECOMMENDED_STOPS_ERROR);
    await dispatch(getTrip(id));
    return saved;
  });
