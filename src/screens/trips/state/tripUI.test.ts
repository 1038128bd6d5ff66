import { createTestStore } from '@/actions/testing/createTestStore';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { updateActiveScreen, updateUI } from '@/store/ui/uiSlice';
import type { TripStop } from '../types';
import { DEFAULT_TRIP_WIZARD_STATE } from './defaultTripWizardState';
import {
  selectTripActiveMode,
  selectTripTabHidden,
  selectTripUI,
  selectTripWizardUI,
  selectWaypointToReplace,
} from './tripUISelectors';
import { setDefaultTripWizard, updateTripWizard } from './tripUISlice';
import { updateTripUI } from './updateTripUI';

const stop = { id: '3', type: 'waypoints', meta: {} } as TripStop;
const selected = { id: '3', type: 'waypoints', origin: 'map' } as const;

test('a mode takes the selections along, unless they come with it', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(updateTripUI({ activeMode: 'addStop' }));
  expect(selectTripActiveMode(getState())).toBeUndefined();

  dispatch(updateUI({ displayedTripId: '1', displayedMapKey: 'trip_1' }));
  dispatch(updateTripUI({ selectedWaypointCarouselResult: selected }));
  dispatch(updateAppliedSearch({ selectedResult: { ...selected, type: 'campgrounds' } }));
  expect(selectTripUI(getState())?.selectedWaypointCarouselResult).toBeNull();

  dispatch(updateTripUI({ activeMode: 'replaceStop', waypointToReplace: stop }));
  dispatch(updateTripUI({ isUpdating: true }));
  expect(selectTripUI(getState())).toMatchObject({ isSearchMode: true, isUpdating: true });
  expect(getState().searchConfig.appliedSearch.trip_1.selectedResult).toBeNull();
  expect(selectWaypointToReplace(getState())).toEqual(stop);
  dispatch(updateTripUI({ activeMode: 'summary', selectedWaypointCarouselResult: selected }));
  expect(selectTripUI(getState())).toMatchObject({
    isSearchMode: false,
    waypointToReplace: null,
    selectedWaypointCarouselResult: selected,
  });
});

test('work on one trip leaves another alone', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(updateUI({ displayedTripId: '1' }));
  dispatch(updateTripUI({ isUpdating: true }, '1'));
  dispatch(updateUI({ displayedTripId: '2' }));
  dispatch(updateTripUI({ activeMode: 'addFuel' }));
  dispatch(updateTripUI({ isUpdating: false, activeMode: 'summary' }, '1'));
  expect(selectTripActiveMode(getState())).toBe('addFuel');
  dispatch(updateUI({ displayedTripId: '1' }));
  expect(selectTripUI(getState())?.isUpdating).toBe(false);
});

test('the tab bar hides only on the screen where a point is picked', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(updateUI({ displayedTripId: '1' }));
  dispatch(updateTripUI({ activeMode: 'customStop' }));
  dispatch(updateActiveScreen('TripSummaryScreen'));
  expect(selectTripTabHidden(getState())).toBe(true);
  dispatch(updateActiveScreen('Trips'));
  expect(selectTripTabHidden(getState())).toBe(false);
});

test('the wizard keeps its fields, but nothing of a place that was picked before', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(setDefaultTripWizard());
  const provo = { type: 'place', name: 'Provo', region: 'UT' };
  const park = { type: 'place', name: 'Yellowstone' };
  dispatch(updateTripWizard({ waypoint: { start: provo }, waypoints: [provo, park] }));
  dispatch(updateTripWizard({ waypoint: { destination: provo }, vehicle: { mpg: 30, fuelType: undefined } }));
  dispatch(updateTripWizard({ waypoint: { start: park }, waypoints: [park], trip: { constraints: null } }));
  expect(selectTripWizardUI(getState())).toEqual({
    trip: { ...DEFAULT_TRIP_WIZARD_STATE.trip, constraints: null },
    vehicle: { ...DEFAULT_TRIP_WIZARD_STATE.vehicle, mpg: 30 },
    waypoint: { start: park, destination: provo },
    waypoints: [park],
  });
});
