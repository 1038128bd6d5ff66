import { connectFakeApi, setReachable } from '@/actions/testing/createTestStore';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { updateModelsById } from '@/store/models/modelActions';
import { selectTrips } from '@/store/models/selectors';
import { updateUI } from '@/store/ui/uiSlice';
import { selectTripActiveMode, selectTripIsUpdating } from '../state/tripUISelectors';
import { updateTripUI } from '../state/updateTripUI';
import { commitChange } from './commitChange';

function openTrip() {
  const { api, store } = connectFakeApi();
  for (const id of ['1', '2']) api.resources.set(id, { id, path: 'trips', attributes: { name: id } });
  store.dispatch(updateUI({ displayedTripId: '1' }));
  store.dispatch(updateTripUI({ activeMode: 'addStop' }));
  const getPrompt = async () => {
    await new Promise((resolve) => setTimeout(resolve));
    return selectPromptConfig(store.getState());
  };
  return { api, store, getPrompt };
}

test('a change brings its own trip back to its stops, whatever is displayed meanwhile', async () => {
  const { api, store, getPrompt } = openTrip();
  const change = jest.fn(() => async () => void store.dispatch(updateUI({ displayedTripId: '2' })));
  const commit = store.dispatch(commitChange(change, 'No luck'));
  expect(change).toHaveBeenCalledWith('1');
  expect(selectTripIsUpdating(store.getState())).toBe(false);
  store.dispatch(updateUI({ displayedTripId: '1' }));
  expect(selectTripIsUpdating(store.getState())).toBe(true);
  await api.answerAll();
  await commit;
  expect(api.requests).toEqual(['GET trips/1', 'GET trips/1/waypoints?include=subject&page%5Bsize%5D=200']);
  expect(selectTripIsUpdating(store.getState())).toBe(false);
  expect(selectTripActiveMode(store.getState())).toBe('summary');
  expect(await getPrompt()).toBeNull();
});

test('a failed change can be tried again', async () => {
  const { api, store, getPrompt } = openTrip();
  const change = jest.fn().mockRejectedValueOnce(new Error('no')).mockResolvedValue(undefined);
  await store.dispatch(commitChange(() => change, 'No luck'));
  expect(selectTripIsUpdating(store.getState())).toBe(false);
  const prompt = await getPrompt();
  expect(prompt).toMatchObject({ title: 'Unable to Save Trip', description: 'No luck' });
  expect(prompt?.leftButtonConfig).toEqual({ label: 'Cancel' });
  await api.answerAll();
  prompt?.rightButtonConfig.action?.();
  await api.answerAll();
  expect(change).toHaveBeenCalledTimes(2);
});

test('a trip that was deleted elsewhere is left, and offers no second try', async () => {
  const { api, store, getPrompt } = openTrip();
  store.dispatch(updateModelsById({ trips: { 1: { id: '1', type: 'trips', name: 'Coast' } } }));
  api.resources.delete('1');
  await store.dispatch(commitChange(() => jest.fn().mockRejectedValue(new Error('no')), 'No luck'));
  expect(await getPrompt()).toMatchObject({ description: 'No luck' });
  await api.answerAll();
  expect(await getPrompt()).toBeNull();
  expect(selectTrips(store.getState())).toEqual({});
});

test('the offline database takes no changes', async () => {
  const { api, store, getPrompt } = openTrip();
  const user = { id: '1', type: 'users', capabilities: ['offline-enabled'] };
  store.dispatch(updateModelsById({ users: { 1: user } }));
  store.dispatch({ type: 'UPDATE_DATABASE', payload: { database: { version: '2' } } });
  store.dispatch({ type: 'DATABASE_DOWNLOAD_STATUS', payload: { status: 'ok', progress: 1 } });
  setReachable(store, false);
  const change = jest.fn();
  await store.dispatch(commitChange(change, 'No luck'));
  expect(selectTripActiveMode(store.getState())).toBe('summary');
  expect(await getPrompt()).toMatchObject({ rightButtonConfig: { label: 'Cancel' } });
  expect((await getPrompt())?.leftButtonConfig).toBeUndefined();
  expect(change).not.toHaveBeenCalled();
  expect(api.requests).toEqual([]);
});
