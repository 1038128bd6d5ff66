import { login } from '@/actions/session/login';
import { createTestStore, setReachable } from '@/actions/testing/createTestStore';
import { startBackend } from '@/actions/testing/startBackend';
import type { WaypointSource } from '@/actions/write';
import { get } from '@/api/requests';
import type { ModelsById } from '@/store/models/types';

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
  const backend = await startBackend({ places: 2000 });
  const store = createTestStore({});
  setReachable(store, true);
  await store.dispatch(login({ grantType: 'password', username: 'new@quarvel.test', password: 'campfire' }));

  /** What the server has, past the store. */
  const read = async (path: string, type: string) => {
    const answer = await store.dispatch(get<{ models?: ModelsById }>(path, { now: Date.now() }));
    return Object.values(answer?.data?.models?.[type] ?? {}) as ReadModel[];
  };
  return {
    store,
    close: backend.close,
    addFault: (fault: Fault) => backend.tell('faults', fault),
    clearFaults: () => backend.tell('faults', {}, 'DELETE'),
    /** The writes so far, as "POST trips". */
    getWrites: async () => {
      const log: { method: string; url: string }[] = await (
        await fetch(`${backend.address}/__test/requests`)
      ).json();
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
