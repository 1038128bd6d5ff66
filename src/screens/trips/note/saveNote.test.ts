/** @jest-environment node */
import { getTripWaypoints } from '@/actions/fetch';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { saveTrip } from '../commands/saveTrip';
import { getTripStops } from '../state/displayedTrip';
import { connectBackend, makePlace, type TripBackend } from '../testing/connectBackend';
import { offerToSaveNote, saveNote } from './saveNote';

let backend: TripBackend;
beforeAll(async () => {
  backend = await connectBackend();
});
afterAll(() => backend.close());

async function makeStop() {
  const trip = await backend.store.dispatch(
    saveTrip({
      trip: { type: 'trips', name: 'North' },
      waypoint: { start: makePlace(), destination: makePlace() },
      waypoints: [],
    }),
  );
  await backend.store.dispatch(getTripWaypoints(trip.id));
  const [stop] = getTripStops(backend.store.getState(), trip.id);
  const readNote = async () => (await backend.readStops(trip.id))[0].note;
  return { trip, stop, readNote };
}

test('a note that was refused after closing is saved by "Retry"', async () => {
  const { store } = backend;
  const { trip, stop, readNote } = await makeStop();
  await backend.addFault({ path: 'waypoints', method: 'PATCH', status: 500, times: 2 });
  expect(await store.dispatch(saveNote(stop, trip, 'Site 12'))).toBe(false);
  store.dispatch(offerToSaveNote(stop, trip, 'Site 12'));

  const retry = async () => {
    const prompt = selectPromptConfig(store.getState());
    expect(prompt?.title).toBe('Unable to Save Trip');
    prompt?.rightButtonConfig.action?.();
    while (selectPromptConfig(store.getState()) === prompt && (await readNote()) !== 'Site 12');
  };
  await retry();
  expect(await readNote()).not.toBe('Site 12');
  await retry();
  expect(await readNote()).toBe('Site 12');
});

test('a stop without a place in a trip takes no note, and none is sent', async () => {
  const { trip, stop } = await makeStop();
  const before = await backend.getWrites();
  expect(await backend.store.dispatch(saveNote({ ...stop, order: null }, trip, 'Site 12'))).toBe(true);
  expect(await backend.store.dispatch(saveNote(stop, undefined, 'Site 12'))).toBe(true);
  expect(await backend.getWrites()).toEqual(before);
});
