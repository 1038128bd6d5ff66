import { firebaseRemoteConfig } from '.';

test('fetched values lie over the defaults, and are fetched again only after the interval', async () => {
  const answer = { deepLinks: { a: 'b' }, text: '{"c":1}' };
  const fetchValues = jest.fn().mockResolvedValue({ ok: true, json: async () => answer });
  global.fetch = fetchValues;
  await firebaseRemoteConfig.setDefaults({ deepLinks: '{}', appDefaults: '{"d":2}' });
  await firebaseRemoteConfig.setMinimumFetchInterval(60_000);
  expect(firebaseRemoteConfig.getLastFetchTime()).toBeUndefined();

  await firebaseRemoteConfig.fetchAndActivate();
  await firebaseRemoteConfig.fetchAndActivate();
  expect(fetchValues).toHaveBeenCalledTimes(1);
  expect(firebaseRemoteConfig.getAll()).toEqual({
    deepLinks: '{"a":"b"}',
    appDefaults: '{"d":2}',
    text: '{"c":1}',
  });

  await firebaseRemoteConfig.setMinimumFetchInterval(0);
  fetchValues.mockResolvedValue({ ok: false, status: 503 });
  await expect(firebaseRemoteConfig.fetchAndActivate()).rejects.toThrow('503');
  expect(firebaseRemoteConfig.getAll()).toHaveProperty('text');
});
