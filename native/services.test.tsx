import { provideModules } from './phone/fakeModule';
import { giveAccounts } from './phone/giveAccounts';

beforeAll(giveAccounts);

test('what has lost its value is no longer added to events', async () => {
  let added: object = {};
  provideModules({
    NativeRNFBTurboAnalytics: {
      // As the service does it on iOS, where only a null that stands for all parameters is one to it.
      setDefaultEventParameters: async (params: object | null) => {
        added = params ? { ...added, ...params } : {};
      },
    },
  });
  const { firebaseAnalytics }: typeof import('@/platform/firebaseAnalytics') =
    require('@/platform/firebaseAnalytics');
  await firebaseAnalytics.setDefaultEventParameters({ os: 'phone', userId: '7' });
  await firebaseAnalytics.setDefaultEventParameters({ os: 'phone', userId: null });
  expect(added).toEqual({ os: 'phone' });
});

test("the service of the messages hands on the app's own links", async () => {
  const initializeWithApiKey = jest.fn<Promise<boolean>, [string, { allowedProtocols: string[] }]>();
  provideModules({ RNIterableAPI: { initializeWithApiKey } });
  const { iterable }: typeof import('@/platform/iterable') = require('@/platform/iterable');
  await iterable.initialize('key', {
    pushIntegrationName: 'phone',
    onUrl: () => true,
    onCustomAction: () => true,
  });
  expect(initializeWithApiKey.mock.lastCall?.[1].allowedProtocols).toEqual(['quarvel']);
});
