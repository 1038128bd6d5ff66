/** @jest-environment node */

import { createServer } from '../server';
import { type Client, createClient, document } from '../testClient';
import type { Waypoint } from '../types';
import { renumber } from './stops';

let app: Awaited<ReturnType<typeof createServer>>;
let call: Client;
beforeAll(async () => {
  app = await createServer({ places: 4000 });
  call = createClient(await app.listen({ port: 0, host: '127.0.0.1' }));
  await call.signIn('camper@quarvel.test');
});
afterAll(() => app.close());

const places = {
  Moab: [38.57, -109.55],
  Jackson: [43.48, -110.76],
  Provo: [40.23, -111.66],
  Hana: [20.76, -155.99],
} as const;

const addStop = async (trip: string, name: keyof typeof places, order: number | null) => {
  const [latitude, longitude] = places[name];
  const values = { name, latitude, longitude, order, 'waypoint-type': 'other' };
  return (await call('POST', 'waypoints', document('waypoints', values, { trip }))).body.data;
};

async function createTrip(values: object, end: keyof typeof places) {
  const trip = document('trips', { name: 'North', ...values });
  const { id } = (await call('POST', 'trips', trip)).body.data;
  await addStop(id, 'Moab', 0);
  await addStop(id, end, 100_000_000);
  return id as string;
}

const getTrip = async (id: string) => (await call('GET', `trips/${id}`)).body.data.attributes;
const getStops = async (id: string) =>
  (await call('GET', `trips/${id}/waypoints`)).body.data.map(
    ({ attributes }: { attributes: { name: string } }) => attributes,
  );

test('a trip follows the roads', async () => {
  const id = await createTrip({}, 'Jackson');
  const trip = await getTrip(id);
  // By the real roads it is 480 miles.
  expect(trip.distance).toBeGreaterThan(420);
  expect(trip.distance).toBeLessThan(540);
  expect(trip['drive-time'] / 60).toBeGreaterThan(7);
  await addStop(id, 'Provo', null);
  expect((await getStops(id)).map(({ name }: { name: string }) => name)).toEqual([
    'Moab',
    'Provo',
    'Jackson',
  ]);
  expect((await getTrip(id)).segments).toHaveLength(2);
  expect(await getTrip(await createTrip({}, 'Hana'))).toMatchObject({
    route: null,
    'routing-status': 'FAILED',
  });
});

test('recommended stops lie a day apart on the way and within the budget', async () => {
  const limits = { 'distance-mode': true, 'target-distance-miles': 150, 'target-price': 'free' };
  const id = await createTrip({ ...limits, 'recommend-stops': true }, 'Jackson');
  const ask = () => call('POST', 'autopopulate-trips', document('autopopulate-trips', { 'trip-id': id }));
  expect((await ask()).status).toBe(201);
  const stops = await getStops(id);
  expect(stops.length).toBeGreaterThan(2);
  const latitudes = stops.map(({ latitude }: { latitude: number }) => latitude);
  expect(latitudes).toEqual(latitudes.toSorted());
  for (const stop of stops.slice(1, -1))
    expect((await call('GET', `campgrounds/${stop['subject-id']}`)).body.data.attributes.free).toBe(true);
  await ask();
  expect(await getStops(id)).toHaveLength(stops.length);
});

test('stops stay apart where the start was deleted and a later one took its place', () => {
  const stops = [100, 100, 250, 100_000_000].map((order) => ({ order }) as Waypoint);
  renumber(stops);
  expect(stops.map(({ order }) => order)).toEqual([100, 200, 300, 100_000_000]);
});
