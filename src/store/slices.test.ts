import { selectActiveLayersCount } from '@/map/controls/mapConfigSelectors';
import { updateMapConfig } from '@/map/controls/mapConfigSlice';
import { buildSettings } from '@/utils/buildSettings';
import {
  selectApiUrlOverride,
  selectAppearOffline,
  selectShowManualNetworkToggle,
} from './devOverrides/devOverridesSelectors';
import { setDevOverrides } from './devOverrides/devOverridesSlice';
import { addToHistory } from './history/historySlice';
import { registerApiUrlListener } from './hooks';
import {
  selectCellularDetails,
  selectIsOfflineMode,
  selectUserAppearsOffline,
} from './network/networkSelectors';
import { stateAfter as after, signIn, withModels } from './testing/stateAfter';
import { selectDisplayedMapKey, selectWindowDimensions } from './ui/uiSelectors';
import { updateUI, updateWindow } from './ui/uiSlice';
import { selectScreenViewsByName } from './uiPersisted/uiPersistedSelectors';
import { incrementScreenViewCount } from './uiPersisted/uiPersistedSlice';

const network = (payload: object) => ({ type: 'UPDATE_NETWORK_STATUS', payload });

test('history: most recent first, each once, twenty at most', () => {
  const open = (id: string) => addToHistory('campgrounds', id);
  expect(after([open('a'), open('b'), open('a')]).history.campgrounds).toEqual(['a', 'b']);
  const ids = Array.from({ length: 21 }, (_, index) => String(index));
  expect(after(ids.map(open)).history.campgrounds).toEqual(ids.slice(1).reverse());
});

test('map: each camera keeps what an update does not give', () => {
  const mapUpdate = (update: object) => ({ type: 'ON_MAP_UPDATE', payload: { key: 'a', mapUpdate: update } });
  const reset = (key: string) => ({ type: 'ON_MAP_RESET', payload: { key } });
  const full = after([mapUpdate({ zoomLevel: 3 }), mapUpdate({ coordinates: [1, 2] })]);
  expect(full.map).toEqual({ a: { zoomLevel: 3, coordinates: [1, 2] } });
  expect(after([reset('a'), reset('b')], full).map).toEqual({ a: { zoomLevel: 3 } });
  expect(after([{ type: 'RESET_MAP_STATE' }], full).map).toEqual({});
});

test('the layers count: the style never, offline maps only when there are some', () => {
  const layers = updateMapConfig({ BLM: true, tmobile: true, style: 'satellite' });
  const pack = { type: 'CREATE_MAP_PACK', payload: { mapPack: { id: '1' } } };
  expect([after([]), after([pack]), after([layers, pack])].map(selectActiveLayersCount)).toEqual([0, 1, 3]);
});

test('screen views are counted by name', () => {
  const state = after(['A', 'A', '', 'B'].map(incrementScreenViewCount));
  expect(state.uiPersisted.screenViews).toEqual({ A: 2, B: 1 });
  expect(selectScreenViewsByName('C')(state)).toBe(0);
});

test('window and map key have defaults', () => {
  expect(selectWindowDimensions(after([]))).toEqual({ width: 375, height: 667, orientation: 'portrait' });
  const square = { width: 5, height: 5, scale: 1, fontScale: 1 };
  expect(selectWindowDimensions(after([updateWindow({ window: square })])).orientation).toBe('landscape');
  expect(selectDisplayedMapKey(after([updateUI({ displayedMapKey: '' })]))).toBe('search_tab');
});

describe('developer switches', () => {
  const { ENV } = buildSettings;
  afterEach(() => {
    buildSettings.ENV = ENV;
  });

  test.each([
    ['dev', 'https://other/api', true, ['https://other/api']],
    ['prod', buildSettings.API_URL, false, []],
  ])('in a %s build', (env, apiUrl, isOn, switched) => {
    buildSettings.ENV = env;
    const urls: string[] = [];
    registerApiUrlListener((url) => urls.push(url));
    const state = after([
      setDevOverrides({ apiUrlOverride: 'https://other/api' }),
      setDevOverrides({ appearOffline: true, showManualNetworkToggle: true, apiUrlOverride: undefined }),
    ]);
    expect(selectApiUrlOverride(state)).toBe(apiUrl);
    expect([selectAppearOffline(state), selectShowManualNetworkToggle(state)]).toEqual([isOn, isOn]);
    expect(urls).toEqual(switched);
  });
});

test.each([
  ['signed out', [], false],
  ['without the capability', [signIn, withModels({ id: '7', type: 'users' })], false],
  ['with it', [signIn, withModels({ id: '7', type: 'users', capabilities: ['offline-enabled'] })], true],
])('offline mode of a user %s', (_who, actions, isOfflineMode) => {
  const database = [
    { type: 'UPDATE_DATABASE', payload: { version: '1.6' } },
    { type: 'DATABASE_DOWNLOAD_STATUS', payload: { status: 'ok' } },
  ];
  const state = after([...actions, ...database]);
  expect([selectIsOfflineMode(state), selectUserAppearsOffline(state)]).toEqual([
    isOfflineMode,
    !isOfflineMode,
  ]);
  expect(selectIsOfflineMode(after(actions))).toBe(false);
  expect(selectIsOfflineMode(after([network({ isInternetReachable: true })], state))).toBe(false);
});

test('cellular details need a device that was on cellular once', () => {
  const wifi = network({ type: 'wifi', details: { strength: 5 } });
  const cellular = network({ type: 'cellular', details: { carrier: 'c' } });
  expect(selectCellularDetails(after([wifi]))).toBeNull();
  expect(selectCellularDetails(after([cellular, wifi]))).toEqual({ strength: 5 });
});
