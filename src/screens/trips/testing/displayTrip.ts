import type { TestStore } from '@/actions/testing/createTestStore';
import { updateActiveModels, updateModelsById } from '@/store/models/modelActions';
import type { Trip } from '@/store/models/resources';
import { setSession } from '@/store/session/sessionSlice';
import { updateUI } from '@/store/ui/uiSlice';

export interface StopFields {
  id: string;
  name?: string;
  note?: string;
  waypointType?: string;
  subjectId?: string;
  latitude?: number;
  longitude?: number;
}

export function setStops(store: TestStore, stops: StopFields[]) {
  const models = stops.map((stop, order) => ({ type: 'waypoints', tripId: '1', order, ...stop }));
  store.dispatch(updateModelsById({ waypoints: Object.fromEntries(models.map((stop) => [stop.id, stop])) }));
  store.dispatch(updateActiveModels({ waypoints: { trips: { 1: stops.map(({ id }) => id) } } }));
}

/** Shows trip 1 of user 1, who is signed in. */
export function displayTrip(store: TestStore, stops: StopFields[], trip: Partial<Trip> = {}) {
  store.dispatch(setSession({ userId: '1' } as never));
  store.dispatch(updateModelsById({ trips: { 1: { id: '1', type: 'trips', userId: '1', ...trip } } }));
  setStops(store, stops);
  store.dispatch(updateUI({ displayedTripId: '1', displayedMapKey: 'trip_1' }));
}
