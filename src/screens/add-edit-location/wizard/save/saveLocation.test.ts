/** @jest-environment node */
import { login } from '@/actions/session/login';
import { createTestStore, setReachable, type TestStore } from '@/actions/testing/createTestStore';
import { type Backend, startBackend } from '@/actions/testing/startBackend';
import { commitModelsPendingSave } from '@/actions/write/commitModelsPendingSave';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { LocationRecord } from '../../LocationRecord';
import { getSubmitUrl } from './getSubmitUrl';
import { saveLocation } from './saveLocation';

let backend: Backend;
let store: TestStore;

beforeAll(async () => {
  backend = await startBackend({ places: 0 });
});
afterAll(() => backend.close());
beforeEach(async () => {
  await backend.tell('reset');
  store = createTestStore({});
  setReachable(store, true);
  await store.dispatch(login({ grantType: 'password', username: 'new@quarvel.test', password: 'campfire' }));
});

const save = (record: LocationRecord) => store.dispatch(saveLocation(record));

const getWrites = async () => {
  const answer = await fetch(`${backend.address}/__test/requests`);
  const requests: { method: string; url: string; status: number }[] = await answer.json();
  return requests
    .filter(({ method, url }) => method !== 'GET' && url.includes('stations'))
    .map(({ method, status }) => `${method} ${status}`);
};

const well: LocationRecord = { type: 'waterStations', name: 'Well', latitude: 44.5, longitude: -121.5 };

test('saved again and again without a connection, a place is one place, as it was saved last', async () => {
  setReachable(store, false);
  const first = await save({ ...well, free: true, seasonStartMonth: 3, hasReservationContact: 'No' });
  if (first.status !== 'waiting' || !first.id) throw new Error(`It is ${first.status}.`);
  const { id } = first;
  expect(getSubmitUrl({ ...well, id })).toBe(`POST-water-stations/${id}`);
  expect((await save({ ...well, id, free: false })).status).toBe('waiting');
  expect((await save({ ...well, id, name: 'Deep Well' })).status).toBe('waiting');
  const waiting = selectModelsPendingSave(store.getState());
  expect(waiting).toEqual([expect.objectContaining({ id, name: 'Deep Well', free: false })]);
  expect(waiting[0]).not.toHaveProperty('seasonStartMonth');
  expect(await getWrites()).toEqual([]);

  // The save after the connection is back must not wait for the queue.
  setReachable(store, true);
  const sent = await save({ ...well, id, name: 'Deeper Well' });
  expect(sent).toMatchObject({ status: 'stored', model: { name: 'Deeper Well', free: false } });
  expect(selectModelsPendingSave(store.getState())).toEqual([]);
  expect(getSubmitUrl({ ...well, id })).toBe(
    `PATCH-water-stations/${sent.status === 'stored' && sent.model?.id}`,
  );
  expect((await save({ ...well, id, name: 'Well' })).status).toBe('stored');
  expect(await getWrites()).toEqual(['POST 201', 'PATCH 200']);
});

test('what the server refused while it waited goes out with the next save', async () => {
  setReachable(store, false);
  const first = await save(well);
  const id = first.status === 'waiting' ? first.id : undefined;
  await backend.tell('faults', { path: 'water-stations', status: 422, times: 1 });
  setReachable(store, true);
  await store.dispatch(commitModelsPendingSave());
  while ((await getWrites()).length === 0) await new Promise((resolve) => setTimeout(resolve, 10));
  expect(selectModelsPendingSave(store.getState())).toHaveLength(1);
  expect((await save({ ...well, id })).status).toBe('stored');
  expect(await getWrites()).toEqual(['POST 422', 'POST 201']);
});

test('a record without a type is not sent', async () => {
  await expect(save({ name: 'Nowhere' })).rejects.toThrow('Invalid type');
});
