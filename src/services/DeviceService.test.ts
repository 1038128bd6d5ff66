/*
 * Checks which device facts are empty before and after gathering, and how the bottom notch follows
 * from the model id.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { DeviceService } from './DeviceService';

test('a fact that the platform refuses stays empty while the others arrive', async () => {
  jest.spyOn(deviceInfo, 'getIpAddress').mockRejectedValue(new Error('no network'));
  jest.spyOn(deviceInfo, 'getManufacturer').mockResolvedValue('Maker');
  jest.spyOn(deviceInfo, 'isEmulator').mockResolvedValue(true);
  // Before initialize the getters answer with their initial values instead of waiting.
  expect([DeviceService.getManufacturer(), DeviceService.isEmulator()]).toEqual(['', false]);
  await DeviceService.initialize();
  expect([DeviceService.getManufacturer(), DeviceService.isEmulator()]).toEqual(['Maker', true]);
  expect(DeviceService.getDeviceIp()).toBe('');
});

test('large tablets have a bottom notch without a top one', () => {
  expect(DeviceService.hasBottomNotch()).toBe(false);
  // This id is in the list of models, so the answer turns on the id alone.
  jest.spyOn(deviceInfo, 'getDeviceId').mockReturnValue('iPad8,5');
  expect(DeviceService.hasBottomNotch()).toBe(true);
});
