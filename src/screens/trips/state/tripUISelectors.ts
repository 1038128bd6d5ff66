import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { selectGETRequests } from '@/store/requests/requestsSelectors';
import type { RootState } from '@/store/types';
import { selectActiveScreen, selectDisplayedTripId } from '@/store/ui/uiSelectors';
import type { TripMode, TripUISlice, TripUIState } from './tripUISlice';

const noTrips: TripUISlice = {};
const selectSlice = (state: RootState): TripUISlice => state.tripUI ?? noTrips;

/** All of these are about the displayed trip. */
export function selectTripUI(state: RootState): TripUIState | undefined {
  const id = selectDisplayedTripId(state);
  return id ? (selectSlice(state)[id] as TripUIState | undefined) : undefined;
}

export function selectTripActiveMode(state: RootState): TripMode | undefined {
  return selectDisplayedTripId(state) ? (selectTripUI(state)?.activeMode ?? 'summary') : undefined;
}

export const selectTripIsUpdating = (state: RootState): boolean => selectTripUI(state)?.isUpdating ?? false;

export const selectWaypointToReplace = (state: RootState) => selectTripUI(state)?.waypointToReplace;

/** Why the map shows no fuel stations, though the user asked for them. */
export function selectFuelSearch(state: RootState): 'loading' | 'failed' | 'empty' | undefined {
  const { activeMode, fuelStationResults: stations } = selectTripUI(state) ?? {};
  if (activeMode !== 'addFuel') return undefined;
  if (stations) return stations.length > 0 ? undefined : 'empty';
  if (selectIsOfflineMode(state)) return 'failed';
  const request = selectGETRequests(state)['fuel-stations']?.state;
  if (request === 'rejected') return 'failed';
  return request === 'inFlight' ? 'loading' : undefined;
}

/** Picking a point for a custom stop needs the whole screen, but only while the trip is in front. */
export const selectTripTabHidden = (state: RootState): boolean =>
  selectTripActiveMode(state) === 'customStop' && selectActiveScreen(state) === 'TripSummaryScreen';

export const selectTripWizardUI = (state: RootState) => selectSlice(state).tripWizard;
