import { login } from '@/actions/session/login';
import { createTestStore, setReachable } from '@/actions/testing/createTestStore';
import type { WaypointSource } from '@/actions/write';
import { updateQuarvelBaseUrls } from '@/api/clients';
import { get } from '@/api/requests';
import type { ModelsById } from '@/store/models/types';
import { createServer } from '../../../../backend/server';

export interface Fault {
  path: string;
  method?: string;
  status?: number;
  drop?: boolean;
  lose?: boolean;
  delayMs?: number;
  times?: number;
}

export const namesOf = (stops: { name?: unknown }[]) => stops.map(({ name }) => String(name));

let lastPlace = 0;

/** A place that no trip knows yet. */
export function makePlace(latitude = 44, longitude = -121): WaypointSource {
  lastPlace += 1;
  return { type: 'place', placeType: 'address', name: `Place ${lastPlace}`, latitude, longitude };
}

type ReadModel = { id: string; name?: unknown; [field: string]: unknown };

/** The development backend with a store whose user has no trip. */
export async function connectBackend() {
  const server = await createServer({ places: 2000 });
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  updateQuarvelBaseUrls(`${address}/api`);
  const store = createTestStore({});
  setReachable(store, true);
  await store.dispatch(login({ grantType: 'password', username: 'new@quarvel.test', password: 'campfire' }));

  const test = (method: string, path: string, body?: object) =>
    fetch(`${address}/__test/${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  /** What the server has, past the store. */
  const read = async (path: string, type: string) => {
    const answer = await store.dispatch(get<{ models?: ModelsById }>(path, { now: Date.now() }));
    return Object.values(answer?.data?.models?.[type] ?? {}) as ReadModel[];
  };
  return {
    store,
    close: () => server.close(),
    addFault: (fault: Fault) => test('POST', 'faults', fault),
    clearFaults: () => test('DELETE', 'faults', {}),
    /** The writes so far, as "POST trips". */
    getWrites: async () => {
      const log: { method: string; url: string }[] = await (await test('GET', 'requests')).json();
      return log
        .filter(({ method }) => method !== 'GET')
        .map(({ method, url }) => `${method} ${url.replace('/api/', '')}`);
    },
    read,
    readStops: async (tripId: string) => {
      const stops = await read(`trips/${tripId}/waypoints`, 'waypoints');
      return stops.sort((a, b) => Number(a.order) - Number(b.order));
    },
  };
}

export type TripBackend = Awaited<ReturnType<typeof connectBackend>>;
