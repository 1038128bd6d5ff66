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

/** Picking a point for a custom stop needs the whole screen, but only while the trip is in front. */
export const selectTripTabHidden = (state: RootState): boolean =>
  selectTripActiveMode(state) === 'customStop' && selectActiveScreen(state) === 'TripSummaryScreen';

export const selectTripWizardUI = (state: RootState) => selectSlice(state).tripWizard;
