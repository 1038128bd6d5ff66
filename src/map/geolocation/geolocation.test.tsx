/*
 * Runs the geolocation hook and the geo-IP request against a test store, with the permission
 * check, the platform's position calls and the API's get replaced by spies. The tests follow a fix
 * from the platform into the store and back to the caller, and cover the ways in which no fix
 * comes. The store is new for each test, but the flag that the watch has started lives in its
 * module and carries over.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore, type TestStore } from '@/actions/testing/createTestStore';
import * as requests from '@/api/requests';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { type GeoPosition, geolocation } from '@/platform/geolocation';
import { permissions } from '@/platform/permissions';
import { defaultGeoPosition, selectGeolocation } from './geolocationSlice';
import { getGeoIPLocation } from './getGeoIPLocation';
import { useGeolocation } from './useGeolocation';

const at = (longitude: number, latitude: number): GeoPosition => ({
  coords: { ...defaultGeoPosition.coords, longitude, latitude },
  timestamp: 1,
});

const check = jest.spyOn(permissions, 'check');
const getCurrentPosition = jest.spyOn(geolocation, 'getCurrentPosition');
const watchPosition = jest.spyOn(geolocation, 'watchPosition').mockReturnValue(7);
const get = jest.spyOn(requests, 'get').mockReturnValue(async () => undefined);

let store: TestStore;
beforeEach(() => {
  store = createTestStore();
  // Forgets the recorded calls but keeps the return values set above, such as watch id 7.
  jest.clearAllMocks();
});

const render = () =>
  renderHook(useGeolocation, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  }).result;
const getGeolocation = () => selectGeolocation(store.getState());

// The watch belongs to the whole app: the order of these tests matters.
test('the watch waits for the permission, starts once and keeps valid fixes only', async () => {
  const { current } = render();
  // A failed check must not mark the watch as started, or the granted attempt below would never
  // reach watchPosition.
  check.mockRejectedValueOnce(new Error('no service'));
  await expect(current.attachListener()).rejects.toThrow('no service');
  check.mockResolvedValue('denied');
  expect(await current.attachListener()).toEqual({});
  expect(watchPosition).not.toHaveBeenCalled();

  check.mockResolvedValue('granted');
  // Both calls get past the first test of the flag before either permission check is answered. The
  // second test, after the wait, keeps the later one from starting another watch, and both receive
  // the same object.
  const watches = await Promise.all([current.attachListener(), current.attachListener()]);
  expect(watches).toEqual([{ watchId: 7 }, { watchId: 7 }]);
  expect(watchPosition).toHaveBeenCalledTimes(1);

  const [onFix] = watchPosition.mock.calls[0];
  act(() => onFix(at(-95, 38.5)));
  // This fix is dropped before it reaches the store, so the Missouri position stays and no second
  // request for campgrounds goes out.
  act(() => onFix(at(0, 0)));
  expect(getGeolocation().position.coords).toMatchObject({ longitude: -95, latitude: 38.5 });
  expect(getGeolocation().state?.name).toBe('Missouri');
  expect(get.mock.calls).toEqual([['autocomplete/campgrounds', { recommended: 1, lon: -95, lat: 38.5 }]]);
  // Abroad.
  act(() => onFix(at(13.4, 52.5)));
  expect(getGeolocation().state).toBeUndefined();
});

test('a position is read once, then answered from the store', async () => {
  check.mockResolvedValue('granted');
  // One answer is enough: the first request finds 0, 0 in the store and reads a fix, the second
  // finds that fix stored.
  getCurrentPosition.mockResolvedValueOnce(at(-109.5, 38.5));
  const { current } = render();
  await act(async () => {
    expect((await current.requestGeolocation()).state?.id).toBe('UT');
    expect((await current.requestGeolocation()).position.coords.latitude).toBe(38.5);
  });
  expect(getCurrentPosition).toHaveBeenCalledTimes(1);
  expect(selectPromptConfig(store.getState())).toBeNull();
});

test('a position that cannot be found fails; a refused one stays open behind the prompt', async () => {
  check.mockResolvedValue('granted');
  const { current } = render();
  // The platform succeeds here, yet 0, 0 counts as no position and the caller gets a rejection.
  getCurrentPosition.mockResolvedValueOnce(at(0, 0));
  await expect(current.requestGeolocation()).rejects.toThrow('Location not found');
  getCurrentPosition.mockRejectedValueOnce(new Error('Timeout expired'));
  await expect(current.requestGeolocation()).rejects.toThrow('Timeout expired');

  check.mockResolvedValue('blocked');
  const onSettled = jest.fn();
  // The same callback is passed for success and failure, so either way of settling would be
  // noticed.
  current.requestGeolocation().then(onSettled, onSettled);
  // Waiting for the prompt shows that the request has got as far as the refusal; checked earlier,
  // an unsettled promise would prove nothing.
  await waitFor(() => expect(selectPromptConfig(store.getState())?.title).toBe('Permission Needed'));
  expect(onSettled).not.toHaveBeenCalled();
});

test.each([
  [
    { lat: '45.52', long: '-122.68', city: 'Portland' },
    { longitude: -122.68, latitude: 45.52 },
  ],
  [{ city: 'Portland' }, { longitude: 0, latitude: 0 }],
  ['<html>Sign in to the Wi-Fi</html>', { longitude: 0, latitude: 0 }],
])('the address %j lies at %j', async (data, position) => {
  get.mockReturnValueOnce((async () => ({ status: 200, data })) as never);
  await store.dispatch(getGeoIPLocation());
  expect(getGeolocation().geoIPPosition).toEqual(position);
  // An object is stored even without coordinates, while the text page leaves the info unset. In
  // both cases the position keeps its zeros.
  expect(getGeolocation().geoIPInfo).toEqual(typeof data === 'string' ? undefined : data);
});
