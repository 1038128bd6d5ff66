import type { AppAction } from './types';

// The stored record outlives the modules: each start loads them anew.
const mockStorage = new Map<string, string>();
let mockGate = Promise.resolve();
/** How often the next reads of a slice fail. */
const mockFailures = new Map<string, number>();

jest.mock('@/platform/keyValueStorage', () => ({
  keyValueStorage: {
    getItem: async (key: string) => {
      await mockGate;
      const failures = mockFailures.get(key) ?? 0;
      mockFailures.set(key, failures - 1);
      if (failures > 0) throw new Error('The storage is locked');
      return mockStorage.get(key) ?? null;
    },
    setItem: async (key: string, value: string) => void mockStorage.set(key, value),
    removeItem: async (key: string) => void mockStorage.delete(key),
  },
}));

jest.mock('@/platform/secureStore', () => {
  const { keyValueStorage } = jest.requireMock('@/platform/keyValueStorage');
  const withPrefix = (name: string) => (key: string, value?: string) =>
    keyValueStorage[name](`secure.${key}`, value);
  return {
    secureStore: {
      getItem: withPrefix('getItem'),
      setItem: withPrefix('setItem'),
      removeItem: withPrefix('removeItem'),
    },
  };
});

const saved = (slice: string) => JSON.parse(mockStorage.get(`root:${slice}`) ?? 'null');
const status = (isInternetReachable: boolean) => ({ type: 'wifi', isInternetReachable });
const networkUpdate = (isInternetReachable: boolean): AppAction => ({
  type: 'UPDATE_NETWORK_STATUS',
  payload: status(isInternetReachable),
});
const session = { authToken: 'access-1', refreshToken: 'refresh-1', userId: '7', slug: 's', email: 'e' };

const persistors: typeof import('./store')['persistor'][] = [];

function start() {
  let started!: typeof import('./store');
  jest.isolateModules(() => {
    started = require('./store');
  });
  const restored = new Promise<void>((resolve) => {
    if (started.persistor.getState().bootstrapped) resolve();
    started.persistor.subscribe(() => started.persistor.getState().bootstrapped && resolve());
  });
  persistors.push(started.persistor);
  return { ...started, restored };
}

beforeEach(() => {
  mockStorage.clear();
  mockFailures.clear();
  mockGate = Promise.resolve();
});

// What an earlier start still has to write must not reach the next test.
afterEach(() => Promise.all(persistors.splice(0).map((persistor) => persistor.flush())));

test('a second start finds what the first one left, and the tokens lie elsewhere', async () => {
  const first = start();
  await first.restored;
  first.store.dispatch({ type: 'SET_SESSION', payload: { session } });
  first.store.dispatch({ type: 'ADD_TO_HISTORY', payload: { type: 'campgrounds', id: '12' } });
  first.store.dispatch({ type: 'UPDATE_UI', payload: { update: { displayedTripId: '3' } } });
  await first.persistor.flush();

  expect(mockStorage.get('root:session')).not.toMatch(/access-1|refresh-1/);
  expect(saved('ui')).toBeNull();

  const second = start();
  await second.restored;
  const state = second.store.getState();
  expect(state.session.session).toEqual(session);
  expect(state.history.campgrounds).toEqual(['12']);
  expect(state.ui.displayedTripId).toBeUndefined();
});

test('without the tokens of the keychain nobody is signed in', async () => {
  mockStorage.set(
    'root:session',
    JSON.stringify({ session: { userId: '7' }, sessionCache: { userId: '7' } }),
  );
  const { store, restored } = start();
  await restored;
  expect(store.getState().session).toMatchObject({ session: null, sessionCache: null });
});

test('only changed slices are written', async () => {
  const { store, persistor, restored } = start();
  await restored;
  store.dispatch(networkUpdate(true));
  await persistor.flush();
  mockStorage.delete('root:models');
  store.dispatch(networkUpdate(false));
  await persistor.flush();
  expect(saved('network').status).toEqual(status(false));
  expect(mockStorage.has('root:models')).toBe(false);
});

test('damaged slices start from their defaults, the sound ones are kept', async () => {
  mockStorage.set('root:models', '{"modelsById": {"revi');
  mockStorage.set('root:session', 'null');
  mockStorage.set('root:requests', '{"GET": 3}');
  mockStorage.set('root:network', '{"status": null, "hasCellular": true}');
  mockStorage.set('root:history', '{"campgrounds": ["1"]}');
  const { store, restored } = start();
  await restored;
  const state = store.getState();
  expect(state.models).toEqual({ modelsById: {}, activeModelIds: {}, modelMeta: {} });
  expect(state.session.session).toBeNull();
  expect(state.requests.GET).toEqual({});
  expect(state.network).toEqual({ status: {}, hasCellular: true });
  expect(state.history.campgrounds).toEqual(['1']);
});

test('a slice that could not be read is read again, and never replaced by defaults', async () => {
  const review = { id: 'client_1', type: 'reviews', pendingSave: true };
  const models = JSON.stringify({ modelsById: { reviews: { client_1: review } }, activeModelIds: {} });
  const requests = JSON.stringify({ GET: { 'users/1/reviews': { state: 'resolved', etag: 'a' } } });
  mockStorage.set('root:models', models);
  mockStorage.set('root:requests', requests);
  mockFailures.set('root:models', 2);
  const first = start();
  await first.restored;
  expect(first.store.getState().models.modelsById.reviews).toMatchObject({ client_1: review });

  mockFailures.set('root:models', Number.POSITIVE_INFINITY);
  const second = start();
  await second.restored;
  // Unchanged answers would leave the lists empty.
  expect(second.store.getState().requests.GET).toEqual({});
  second.store.dispatch({ type: 'UPDATE_MODELS_BY_ID', payload: { models: { lists: {} } } });
  second.store.dispatch({ type: 'ADD_TO_HISTORY', payload: { type: 'campgrounds', id: '2' } });
  await second.persistor.flush();
  expect(saved('history').campgrounds).toEqual(['2']);
  expect(saved('models').modelsById.reviews).toMatchObject({ client_1: review });
  expect(saved('requests').GET).toHaveProperty(['users/1/reviews', 'etag'], 'a');
});

test('a keychain that is locked for a moment signs nobody out', async () => {
  const first = start();
  await first.restored;
  first.store.dispatch({ type: 'SET_SESSION', payload: { session } });
  await first.persistor.flush();
  mockFailures.set('secure.sessionTokens', 2);
  const second = start();
  await second.restored;
  expect(second.store.getState().session.session).toEqual(session);
});

test('a network status stored before the restore survives it, and nothing is saved before', async () => {
  mockStorage.set('root:network', JSON.stringify({ status: status(false), hasCellular: true }));
  mockStorage.set('root:history', '{"campgrounds": ["1"]}');
  let open!: () => void;
  mockGate = new Promise((resolve) => {
    open = resolve;
  });
  const { store, restored } = start();
  store.dispatch(networkUpdate(true));
  store.dispatch({ type: 'ADD_TO_HISTORY', payload: { type: 'campgrounds', id: '2' } });
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(saved('history').campgrounds).toEqual(['1']);

  open();
  await restored;
  expect(store.getState().network).toEqual({ status: status(true), hasCellular: true });
  expect(store.getState().history.campgrounds).toEqual(['1']);
});

test('an action that no slice knows changes nothing', () => {
  const { store } = start();
  const before = store.getState();
  store.dispatch({ type: 'NOBODY_KNOWS_THIS' });
  expect(store.getState()).toBe(before);
});
