/*
 * Answers questions about the device synchronously, although the platform gives some facts only
 * through promises. initialize collects those into private fields, and their getters return
 * whatever has arrived so far; the other getters ask the platform at each call. Callers that need
 * a gathered fact must therefore await initialize first.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { firebaseMessaging } from '@/platform/firebaseMessaging';
import { isAndroid, os } from '@/utils/platform';

// Tablets without a notch whose screen still reaches down to a home indicator.
const BOTTOM_NOTCH_IDS = ['1', '2', '3', '4', '5', '6', '7', '8'].map((model) => `iPad8,${model}`);

class DeviceServiceClass {
  private fcmToken = '';
  private ip = '';
  private manufacturer = '';
  private deviceName = '';
  /**
   * Reads as false until the platform has answered, so an early caller can't tell "no" from "not
   * known yet".
   */
  private emulator = false;

  /** Gathers what the platform gives only asynchronously. Never fails: a missing fact stays empty. */
  async initialize(): Promise<void> {
    // Being async, it turns even a synchronous throw of ask into a rejection, which allSettled
    // absorbs. keep runs only after success, so a failed question leaves its field as it was.
    const gather = async <T>(ask: () => Promise<T>, keep: (fact: T) => void) => keep(await ask());
    await Promise.allSettled([
      gather(firebaseMessaging.getToken, (token) => {
        this.fcmToken = token;
      }),
      gather(deviceInfo.getIpAddress, (ip) => {
        this.ip = ip;
      }),
      gather(deviceInfo.getManufacturer, (manufacturer) => {
        this.manufacturer = manufacturer;
      }),
      gather(deviceInfo.getDeviceName, (deviceName) => {
        this.deviceName = deviceName;
      }),
      gather(deviceInfo.isEmulator, (emulator) => {
        this.emulator = emulator;
      }),
    ]);
  }

  getUniqueID = () => deviceInfo.getUniqueId();
  getBuildNumber = () => deviceInfo.getBuildNumber();
  getManufacturer = () => this.manufacturer;
  getDeviceID = () => deviceInfo.getDeviceId();
  getDeviceIp = () => this.ip;
  isTablet = () => deviceInfo.isTablet();
  getSystemVersion = () => deviceInfo.getSystemVersion();
  getSystem = () => os;
  getVersion = () => deviceInfo.getReadableVersion();
  hasNotch = () => deviceInfo.hasNotch();
  /**
   * Android is ruled out before either the notch or the id is asked for.
   */
  hasBottomNotch = () => !isAndroid && (this.hasNotch() || BOTTOM_NOTCH_IDS.includes(this.getDeviceID()));
  getDeviceName = () => this.deviceName;
  isEmulator = () => this.emulator;
  getFCMToken = () => this.fcmToken;
}

export const DeviceService = new DeviceServiceClass();
