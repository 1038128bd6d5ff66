/*
 * Follows the ad service through its switches between test and production ads, comparing the
 * returned state, the emitted events and the device lists given to the SDK.
 */
import { googleAds } from '@/platform/googleAds';
import { DeviceService } from '@/services/DeviceService';
import { buildSettings } from '@/utils/buildSettings';
import { GoogleAdServiceClass } from './GoogleAdService';

/**
 * 32 hexadecimal digits in both cases of letters, which the validation has to accept.
 */
const DEVICE = '0123456789abcdefABCDEF0123456789';

function makeService() {
  const service = new GoogleAdServiceClass();
  const events: [string, unknown][] = [];
  // All three events go into one list, so the tests also fix their order relative to each other.
  for (const name of ['testModeChanged', 'testDeviceIdChanged', 'showProductionAdsChanged'] as const) {
    service.addEventListener(name, (value) => events.push([name, value]));
  }
  return { service, events };
}

// Tests run outside production unless they replace this value themselves.
beforeEach(() => jest.replaceProperty(buildSettings, 'ENV', 'dev'));
afterEach(() => jest.restoreAllMocks());

test('a test device is what opens production ads outside production', async () => {
  const setTestDevices = jest.spyOn(googleAds, 'setTestDevices');
  jest.spyOn(DeviceService, 'isEmulator').mockReturnValue(true);
  const { service, events } = makeService();
  await service.initialize();
  expect(service.getShowProductionAds()).toBe(false);
  expect(() => service.toggleShowProductionAds()).toThrow('Test device ID is not set');

  // The surrounding spaces must be gone from both the event and the list sent to the SDK.
  await service.applyTestAdConfiguration(` ${DEVICE} `);
  service.toggleShowProductionAds();
  // The device can't go while production ads are on, so the test has to toggle back before the
  // removal succeeds.
  await expect(service.removeTestAdId()).rejects.toThrow(
    'Unable to remove test device ID: Cannot remove test device ID while showing production ads',
  );
  service.toggleShowProductionAds();
  await service.removeTestAdId();
  // A repeated removal announces the null id again but no change of mode, hence the two equal
  // events at the end.
  await service.removeTestAdId();

  expect(events).toEqual([
    ['testModeChanged', true],
    ['testDeviceIdChanged', DEVICE],
    ['showProductionAdsChanged', true],
    ['showProductionAdsChanged', false],
    ['testModeChanged', false],
    ['testDeviceIdChanged', null],
    ['testDeviceIdChanged', null],
  ]);
  // Three calls for four attempts: the refused removal never reached the SDK. The emulator stays
  // listed even after the device is removed.
  expect(setTestDevices.mock.calls).toEqual([[[DEVICE, 'EMULATOR']], [['EMULATOR']], [['EMULATOR']]]);
});

test('production starts with production ads and switches freely', async () => {
  jest.replaceProperty(buildSettings, 'ENV', 'prod');
  const { service, events } = makeService();
  await service.initialize();
  service.toggleShowProductionAds();
  service.toggleShowProductionAds();
  expect(events).toEqual([
    ['showProductionAdsChanged', false],
    ['showProductionAdsChanged', true],
  ]);
});

test('what is refused changes nothing', async () => {
  const { service, events } = makeService();
  await expect(service.applyTestAdConfiguration('12345')).rejects.toThrow('Invalid test device ID');
  jest.spyOn(googleAds, 'setTestDevices').mockRejectedValue(new Error('SDK missing'));
  // 'EMULATOR' passes validation, so this failure comes from the SDK, at a point where no state
  // may have changed yet.
  await expect(service.applyTestAdConfiguration('EMULATOR')).rejects.toThrow('SDK missing');
  expect(service.isTestModeEnabled()).toBe(false);
  expect(events).toEqual([]);
});
