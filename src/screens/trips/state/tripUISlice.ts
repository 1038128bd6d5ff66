import isPlainObject from 'lodash/isPlainObject';
import type { SelectedResult } from '@/map/search/types';
import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';
import type { FuelStation } from '@/store/models/resources';
import type { TripStop, WizardUpdate, WizardValues } from '../types';
import { DEFAULT_TRIP_WIZARD_STATE } from './defaultTripWizardState';

export type TripMode = 'summary' | 'addStop' | 'replaceStop' | 'addFuel' | 'customStop';

/** What the screen of one trip shows besides the trip itself. */
export interface TripUIState {
  activeMode: TripMode;
  /** Follows from the mode. */
  isSearchMode: boolean;
  /** A change is being saved. */
  isUpdating: boolean;
  draggableHeaderHeight: number;
  /** Stations along the route or a part of it; null when none were loaded. */
  fuelStationResults: FuelStation[] | null;
  selectedWaypointCarouselResult: SelectedResult | null;
  selectedFuelStationCarouselResult: SelectedResult | null;
  waypointToReplace: TripStop | null;
}

export type TripUIUpdate = Partial<Omit<TripUIState, 'isSearchMode'>>;

/** The records of all trips shown in this run, under their ids, beside the named fields. */
export interface TripUISlice {
  displayedTripId?: string;
  tripWizard?: WizardValues;
  [tripId: string]: unknown;
}

const defaultTrip: TripUIState = {
  activeMode: 'summary',
  isSearchMode: false,
  isUpdating: false,
  draggableHeaderHeight: 0,
  fuelStationResults: null,
  selectedWaypointCarouselResult: null,
  selectedFuelStationCarouselResult: null,
  waypointToReplace: null,
};

function updateTrip(trip: TripUIState, update: TripUIUpdate): TripUIState {
  const next = { ...trip };
  if ('activeMode' in update) {
    next.selectedWaypointCarouselResult = null;
    next.selectedFuelStationCarouselResult = null;
    if (update.activeMode !== 'replaceStop') next.waypointToReplace = null;
  }
  Object.assign(next, update);
  next.isSearchMode = next.activeMode === 'addStop' || next.activeMode === 'replaceStop';
  return next;
}

type Group = Record<string, unknown>;

/** Lays the named fields over a group. What they hold is taken whole: a picked place keeps nothing of the last one. */
function mergeGroup(group: unknown, update: unknown) {
  if (!isPlainObject(group) || !isPlainObject(update)) return update;
  const named = Object.entries(update as Group).filter(([, value]) => value !== undefined);
  return { ...(group as Group), ...Object.fromEntries(named) };
}

function updateWizard(wizard: WizardValues | undefined, update: WizardUpdate): WizardValues {
  if (!wizard) return update as WizardValues;
  const groups = Object.entries(update).filter(([, value]) => value !== undefined);
  const merged = groups.map(([name, value]) => [name, mergeGroup(wizard[name as keyof WizardValues], value)]);
  return { ...wizard, ...Object.fromEntries(merged) };
}

const initialState: TripUISlice = {};

export const tripUIReducer = createSliceReducer(initialState, {
  [ActionTypes.UPDATE_UI]: (state, { update }: { update: { displayedTripId?: string | null } }) => {
    const id = update.displayedTripId;
    if (!id) return;
    state[id] ??= defaultTrip;
    state.displayedTripId = id;
  },
  [ActionTypes.UPDATE_TRIP_UI]: (state, { key, update }: { key: string; update: TripUIUpdate }) => {
    state[key] = updateTrip((state[key] as TripUIState | undefined) ?? defaultTrip, update);
  },
  [ActionTypes.UPDATE_APPLIED_SEARCH]: (
    state,
    { key, appliedSearchConfig }: { key: string; appliedSearchConfig: { selectedResult?: unknown } },
  ) => {
    const id = state.displayedTripId;
    const trip = id && (state[id] as TripUIState | undefined);
    // A place found on the trip's map takes the selection from the stop.
    if (trip && key === `trip_${id}` && appliedSearchConfig.selectedResult)
      trip.selectedWaypointCarouselResult = null;
  },
  [ActionTypes.UPDATE_TRIP_WIZARD_UI]: (state, { update }: { update: WizardUpdate }) => {
    state.tripWizard = updateWizard(state.tripWizard, update);
  },
  [ActionTypes.RESET_TRIP_WIZARD_UI]: (state) => {
    state.tripWizard = DEFAULT_TRIP_WIZARD_STATE;
  },
});

export const updateTripWizard = (update: WizardUpdate) => ({
  type: ActionTypes.UPDATE_TRIP_WIZARD_UI,
  payload: { update },
});
export const setDefaultTripWizard = () => ({ type: ActionTypes.RESET_TRIP_WIZARD_UI });
