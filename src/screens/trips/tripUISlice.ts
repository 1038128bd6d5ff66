import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

/** The view state of each trip shown in this run, under the trip's id, beside the named fields. */
export interface TripUIState {
  displayedTripId?: string;
  tripWizard?: Record<string, unknown>;
  [tripId: string]: unknown;
}

const defaultTrip = {
  activeMode: 'summary',
  isSearchMode: false,
  isUpdating: false,
  draggableHeaderHeight: 0,
  fuelStationResults: null,
  selectedWaypointCarouselResult: null,
  selectedFuelStationCarouselResult: null,
  waypointToReplace: null,
};

const initialTripUIState: TripUIState = {};

export const tripUIReducer = createSliceReducer(initialTripUIState, {
  [ActionTypes.UPDATE_UI]: (state, { update }: { update: { displayedTripId?: string | null } }) => {
    const id = update.displayedTripId;
    if (!id) return;
    state[id] ??= defaultTrip;
    state.displayedTripId = id;
  },
  [ActionTypes.UPDATE_TRIP_UI]: (state, { key, update }: { key: string; update: object }) => {
    state[key] = { ...defaultTrip, ...(state[key] as object | undefined), ...update };
  },
});

interface TripUIRoot {
  tripUI?: TripUIState;
  ui?: { displayedTripId?: string | null };
}

export function selectTripActiveMode(state: TripUIRoot): string | undefined {
  const id = state.ui?.displayedTripId;
  return id ? (state.tripUI?.[id] as { activeMode?: string } | undefined)?.activeMode : undefined;
}

/** Picking a point for a custom stop needs the whole screen. */
export const selectTripTabHidden = (state: TripUIRoot): boolean =>
  selectTripActiveMode(state) === 'customStop';
