import { provideModules } from './phone/fakeModule';

test('an approximate location is a location', async () => {
  const allowed = new Set<string>();
  const answer = (name: string) => (allowed.has(name) ? 'granted' : 'denied');
  const ask = async (names: string[]) => {
    // Android ignores an app that asks for the exact location alone.
    if (names.some((name) => /COARSE|WHEN_IN_USE/.test(name))) for (const name of names) allowed.add(name);
    allowed.delete('android.permission.ACCESS_FINE_LOCATION');
    return Object.fromEntries(names.map((name) => [name, answer(name)]));
  };
  provideModules({
    RNPermissions: {
      check: async (name: string) => answer(name),
      request: async (name: string) => (await ask([name]))[name],
      requestMultiple: ask,
    },
  });
  const { permissions }: typeof import('@/platform/permissions') = require('@/platform/permissions');

  expect(await permissions.check('location')).toBe('denied');
  expect(await permissions.request('location')).toBe('granted');
  expect(await permissions.check('location')).toBe('granted');
});
