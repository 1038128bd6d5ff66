/** @jest-environment node */
import omit from 'lodash/omit';
import { deleteWaypoint } from '@/actions/write';
import { quarvelModelInstance } from '@/api/clients';
import { dismissPrompt, selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { selectTrips } from '@/store/models/selectors';
import { updateUI } from '@/store/ui/uiSlice';
import { createRandom } from '../../../../backend/random';
import { getRoadNetwork } from '../../../../backend/routing/roadNetwork';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { selectTripIsUpdating } from '../state/tripUISelectors';
import { connectBackend, makePlace, namesOf, type TripBackend } from '../testing/connectBackend';
import type { TripPlace, TripStop } from '../types';
import { commitChange, type TripChange } from './commitChange';
import { createStop } from './createStop';
import { organizeStops } from './organizeStops';
import { replaceStop } from './replaceStop';
import { saveTrip } from './saveTrip';
import { takeBack, undoable } from './undo';
import { makeTripUpdate } from './updateTrip';

const ROUNDS = 80;
const random = createRandom(7);

let backend: TripBackend;
let store: TripBackend['store'];

beforeAll(async () => {
  backend = await connectBackend();
  // Not every server knows what it has by the client id.
  quarvelModelInstance.interceptors.request.use((config) => {
    if (config.data?.clientId && random.chance(0.5)) config.data = omit(config.data, 'clientId');
    return config;
  });
  ({ store } = backend);
  // The first route joins all roads of the map, which a busy machine needs long for.
  getRoadNetwork();
});
afterAll(() => backend.close());

const pickPlace = () => makePlace(random.between(38, 44), random.between(-121, -110));
const getShown = () => selectWaypointsForDisplayedTrip(store.getState());
const getStored = async (tripId: string) => namesOf(await backend.readStops(tripId));

async function until(isReached: () => unknown) {
  for (let wait = 0; !(await isReached()); wait++) {
    if (wait > 400) throw new Error('It did not happen within four seconds');
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

interface Change {
  name: string;
  run: TripChange;
  /** The stops afterwards. */
  expected: string[];
  /** Where the server decides on the order. */
  isUnordered?: boolean;
  /** A removal that fails leaves the stop where it is, without a word. */
  mayFailQuietly?: boolean;
  /** Leaves no stop that was to go. */
  isWhole?: boolean;
}

/** The settings form: other ends, some stops gone, some replaced, others added. */
function changeSettings(tripId: string, stops: TripStop[]): Change {
  const trip = selectTrips(store.getState())?.[tripId];
  const pickEnd = (stop: TripStop | undefined) => (random.chance(0.4) ? pickPlace() : (stop as TripPlace));
  const [start, destination] = [pickEnd(stops[0]), pickEnd(stops.at(-1))];
  const waypoints: TripPlace[] = stops
    .slice(1, -1)
    .filter(() => random.chance(0.75))
    .map((stop) => (random.chance(0.3) ? pickPlace() : stop));
  if (random.chance(0.5)) waypoints.push(pickPlace(), pickPlace());
  const update = makeTripUpdate({
    trip: { ...trip },
    waypoint: { start, destination },
    waypoints,
    formerStops: stops,
  });
  return {
    name: 'settings',
    run: update,
    expected: namesOf([start, ...waypoints, destination]),
  };
}

function pickChange(tripId: string): Change {
  const stops = getShown();
  const names = namesOf(stops);
  const marked = stops[random.int(1, stops.length - 2)] as TripStop;
  const place = pickPlace();
  const others: (() => Change)[] = [
    () => ({
      name: 'add',
      run: (id) => undoable((addUndo) => createStop(place, id, null, addUndo)),
      expected: [...names, String(place.name)],
      isUnordered: true,
    }),
    () => {
      const sequence = random.sample(stops, stops.length);
      return {
        name: 'organize',
        run: () => organizeStops(sequence),
        expected: namesOf(sequence),
      };
    },
  ];
  if (stops.length > 3) {
    others.push(
      () => ({
        name: 'replace',
        run: (tripId) =>
          undoable((addUndo) => replaceStop({ tripId, place, stop: marked, order: marked.order, addUndo })),
        isWhole: true,
        expected: names.map((name) => (name === marked.name ? String(place.name) : name)),
      }),
      () => ({
        name: 'remove',
        run: () => deleteWaypoint(marked.id),
        expected: names.filter((name) => name !== marked.name),
        mayFailQuietly: true,
      }),
    );
  }
  return random.chance(0.4) ? changeSettings(tripId, stops) : random.pick(others)();
}

const failures = [
  { status: 500 },
  { status: 422 },
  { drop: true },
  { lose: true },
  { lose: true, times: 4 },
  { status: 503, times: 4 },
  { status: 503, delayMs: 40 },
];

const pickFault = () => ({
  path: random.pick(['/api/', 'waypoints', 'trips']),
  method: random.pick(['POST', 'PATCH', 'DELETE']),
  times: 1,
  ...random.pick(failures),
});

test('whatever fails, a trip is the old or the new one, and the screen says which', async () => {
  const ends = { start: pickPlace(), destination: pickPlace() };
  const trip = { type: 'trips', name: 'Long', recommendStops: false } as const;
  const { id } = await store.dispatch(
    saveTrip({ trip, waypoint: ends, waypoints: [pickPlace(), pickPlace()] }),
  );
  store.dispatch(updateUI({ displayedTripId: id }));
  await store.dispatch(commitChange(() => async () => undefined, ''));

  const failed: string[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const before = await getStored(id);
    const change = pickChange(id);
    const { expected, isUnordered, isWhole } = change;
    const toText = (names: string[]) => (isUnordered ? names.toSorted() : names).join();
    const fault = random.chance(0.7) ? pickFault() : undefined;
    const context = () => `round ${round}, ${change.name}, ${JSON.stringify(fault)}`;
    if (fault) await backend.addFault(fault);
    await store.dispatch(commitChange(change.run, 'It failed'));
    await new Promise((resolve) => setTimeout(resolve, 5));
    await store.dispatch(takeBack());
    await backend.clearFaults();
    await store.dispatch(takeBack());

    const prompt = selectPromptConfig(store.getState());
    const stored = await getStored(id);
    if (prompt) {
      failed.push(change.name);
      // Stops that are to go may still be there, but none is lost and none was added in vain.
      const rest = stored.filter((name) => isWhole || expected.includes(name) || !before.includes(name));
      const isOld = toText(stored) === toText(before);
      expect([context(), isOld || toText(rest)]).toEqual([context(), isOld || toText(expected)]);
      store.dispatch(dismissPrompt());
      prompt.rightButtonConfig.action?.();
      await until(async () => toText(await getStored(id)) === toText(expected)).catch(() => undefined);
      await until(() => !selectTripIsUpdating(store.getState()));
      expect([context(), toText(await getStored(id))]).toEqual([context(), toText(expected)]);
    } else if (!change.mayFailQuietly || toText(stored) !== toText(before)) {
      expect([context(), toText(stored)]).toEqual([context(), toText(expected)]);
    }
    await until(async () => namesOf(getShown()).join() === (await getStored(id)).join());
    expect(selectPromptConfig(store.getState())).toBeNull();
  }
  expect(new Set(failed)).toEqual(new Set(['settings', 'add', 'organize', 'replace']));
});
