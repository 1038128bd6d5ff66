/*
 * Begins a search along one leg of the displayed trip. It finds the leg that starts at the given
 * stop, puts a box around both ends, applies that to the displayed map's search and switches the
 * trip's mode. The trip is read from the store when the returned function is called, so it works
 * on the current segments and stops.
 */
import { useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import { getBoundingBox } from '@/map/geo/bounds';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { useAppStore } from '@/store/react';
import { getFuelStationsForTrip } from '../commands/getFuelStationsForTrip';
import { selectDisplayedTrip, selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { updateTripUI } from '../state/updateTripUI';
import type { TripStop } from '../types';

const MARGIN_MILES = 1;

const toPoint = ({ latitude, longitude }: TripStop) => ({ lat: Number(latitude), lon: Number(longitude) });

/** Offers campgrounds or fuel along the leg that begins at a stop. */
export function useAddWaypointAlongSegment() {
  const { dispatch, getState } = useAppStore();
  const mapKey = useDisplayedMapKey();
  return (resultType: 'campgroundSearchResults' | 'fuelStations', fromStop: TripStop, toStop?: TripStop) => {
    const leg = selectDisplayedTrip(getState())?.segments?.find(({ from }) => from === fromStop.id);
    const end = toStop ?? selectWaypointsForDisplayedTrip(getState()).find(({ id }) => id === leg?.to);
    // A stop where no leg begins, or a leg whose end isn't among the stops, leaves the search and
    // the mode as they were.
    if (!leg || !end) return;
    const isFuel = resultType === 'fuelStations';
    // Not awaited, so the search and the mode change at once while the stations are still on their
    // way.
    if (isFuel) void dispatch(getFuelStationsForTrip(fromStop.id));
    const searchBounds = getBoundingBox([toPoint(fromStop), toPoint(end)], MARGIN_MILES);
    dispatch(updateAppliedSearch({ searchFilters: { tripSegment: leg.from }, searchBounds }, mapKey));
    dispatch(updateTripUI({ activeMode: isFuel ? 'addFuel' : 'addStop' }));
  };
}
