import { getVehicle } from '@/actions/fetch';
import { get } from '@/api/requests';
import type { FuelStation } from '@/store/models/resources';
import { selectTrips, selectVehicles } from '@/store/models/selectors';
import type { AppThunk } from '@/store/types';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import type { TripUISlice, TripUIState } from '../state/tripUISlice';
import { updateTripUI } from '../state/updateTripUI';

const MAX_STATIONS = 1000;

let newestRequest: { segmentFromWaypointId?: string } = {};

const isAddingFuel = (slice: TripUISlice | undefined, tripId: string) =>
  (slice?.[tripId] as TripUIState | undefined)?.activeMode === 'addFuel';

const fetchStations =
  (tripId: string, segmentFromWaypointId?: string): AppThunk<Promise<FuelStation[] | null>> =>
  async (dispatch, getState) => {
    const trip = selectTrips(getState())?.[tripId];
    if (!trip) return null;
    const vehicleId = trip.vehicleId ?? '';
    const getStored = () => selectVehicles(getState())?.[vehicleId];
    // A trip that was opened by a link has come without its vehicle.
    if (vehicleId && !getStored()) await dispatch(getVehicle(vehicleId));
    const vehicle = getStored();
    const search = {
      'fuel-types': vehicle?.fuelType ?? undefined,
      'big-rig': vehicle?.bigRig ?? undefined,
      ...(segmentFromWaypointId ? { 'trip-segment': segmentFromWaypointId } : { 'trip-route': tripId }),
    };
    try {
      const answer = await dispatch(
        get<{ data?: FuelStation[] }>('fuel-stations', { filter: { search }, page: { size: MAX_STATIONS } }),
      );
      return answer?.data?.data ?? null;
    } catch {
      return null;
    }
  };

/** Finds fuel along the displayed trip, or along the part of it that begins at a stop. */
export const getFuelStationsForTrip =
  (segmentFromWaypointId?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const tripId = selectDisplayedTripId(getState());
    if (!tripId) return;
    const request = { segmentFromWaypointId };
    newestRequest = request;
    dispatch(updateTripUI({ selectedFuelStationCarouselResult: null }, tripId));
    const fuelStationResults = await dispatch(fetchStations(tripId, segmentFromWaypointId));
    // The user may have gone on to something else, and the stations would hide the stops.
    if (request === newestRequest && isAddingFuel(getState().tripUI, tripId))
      dispatch(updateTripUI({ fuelStationResults }, tripId));
  };

/** Asks once more for the stations that could not be loaded. */
export const retryFuelStations = (): AppThunk<Promise<void>> => (dispatch) =>
  dispatch(getFuelStationsForTrip(newestRequest.segmentFromWaypointId));
