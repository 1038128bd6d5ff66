import { connectFakeApi, type TestStore } from '@/actions/testing/createTestStore';
import type { FakeApi } from '@/actions/testing/FakeApi';
import { updateModelsById } from '@/store/models/modelActions';
import {
  buildWaypointFromSource,
  deleteWaypoint,
  patchWaypoint,
  postReservationCommit,
  type WaypointSource,
} from '.';

let api: FakeApi;
let store: TestStore;

beforeEach(() => {
  ({ api, store } = connectFakeApi());
});
afterEach(() => jest.useRealTimers());

test.each<[string, WaypointSource, object]>([
  [
    'a city',
    {
      type: 'place',
      placeType: 'city',
      id: '3',
      name: 'Bend',
      region: 'OR',
      coordinates: { lat: '44.05', lon: '-121.3' },
    },
    {
      name: 'Bend, OR',
      subjectType: 'place',
      subjectId: '3',
      waypointType: 'place',
      latitude: 44.05,
      longitude: -121.3,
    },
  ],
  [
    'a state',
    { type: 'place', placeType: 'state', id: 'OR', name: 'Oregon', region: 'OR' },
    { name: 'Oregon' },
  ],
  [
    'an address',
    {
      type: 'place',
      placeType: 'address',
      id: 'x',
      name: '1 Elm St',
      region: 'OR',
      coordinates: { lat: 1, lon: 2 },
    },
    { name: '1 Elm St', waypointType: 'residential_address', latitude: 1, longitude: 2 },
  ],
  [
    'a search result',
    { type: 'campgroundSearchResults', id: '9', name: 'Pine Flats', latitude: 4, longitude: 5 },
    { subjectType: 'campground', waypointType: 'campground', latitude: 4, longitude: 5 },
  ],
  [
    'a fuel station',
    { type: 'fuelStations', id: '8', name: 'Gas', latitude: '4.5', longitude: 0 },
    { subjectType: 'fuel-station', waypointType: 'fuel_station', latitude: 4.5, longitude: 0 },
  ],
])('a waypoint made from %s', (name, source, expected) => {
  const waypoint = buildWaypointFromSource(source, { id: '5' }, 2);
  expect(waypoint).toMatchObject({ type: 'waypoints', tripId: '5', order: 2, ...expected });
  expect('subjectId' in waypoint).toBe(name !== 'an address');
});

test('a trip keeps two waypoints', async () => {
  const waypoint = { type: 'waypoints', tripId: '5' };
  const waypoints = { 1: { ...waypoint, id: '1' }, 2: { ...waypoint, id: '2' } };
  store.dispatch(updateModelsById({ waypoints }));
  await store.dispatch(deleteWaypoint('1'));
  expect(store.getState().prompt.config).toMatchObject({ title: 'Your trip needs at least two waypoints.' });
  expect(api.exchanges).toEqual([]);
});

test('a changed waypoint is sent as one, whatever the change lacks', async () => {
  api.resources.set('1', { id: '1', path: 'waypoints', attributes: {} });
  const edit = store.dispatch(
    patchWaypoint({ trip: { id: '5' }, waypointChangeset: { id: '1', note: 'Fuel' } }),
  );
  await api.answerAll();
  expect(await edit).toMatchObject({ type: 'waypoints', note: 'Fuel' });
});

test('a booking that was not committed fails, after a look at the reservation', async () => {
  api.nextStatus = 503;
  const commit = expect(store.dispatch(postReservationCommit({ id: '4' }))).rejects.toThrow();
  await api.answerAll();
  await commit;
  expect(api.requests).toEqual(['POST reservation-requests', 'GET reservations/4']);
});
