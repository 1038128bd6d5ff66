/*
 * Starts the ad SDK and decides whether production or test ads are shown. Outside production,
 * switching production ads on requires a registered test device, and that device can't be removed
 * while they are on. Each change goes through a check, then the state, then the listeners, so a
 * refused request leaves both state and listeners untouched.
 */
import { googleAds } from '@/platform/googleAds';
import { DeviceService } from '@/services/DeviceService';
import { buildSettings } from '@/utils/buildSettings';

/**
 * Maps each event to the value its listeners receive; the generic methods below take their types
 * from it.
 */
interface AdServiceEvents {
  testModeChanged: boolean;
  testDeviceIdChanged: string | null;
  showProductionAdsChanged: boolean;
}

type Listener<Name extends keyof AdServiceEvents> = (value: AdServiceEvents[Name]) => void;

const EMULATOR = 'EMULATOR';
const isProduction = () => buildSettings.ENV === 'prod';
/**
 * Accepts the emulator's fixed word or exactly 32 hexadecimal digits in either case.
 */
const isValidDeviceId = (id: string) => id === EMULATOR || /^[0-9a-f]{32}$/i.test(id);

/** Starts the ad SDK and holds what the app shows of ads: production units or test ones. */
export class GoogleAdServiceClass {
  private testDeviceId: string | null = null;
  private showProductionAds = true;
  /**
   * Listener<never> lets one map hold listeners for different value types; emit casts them back by
   * event name.
   */
  private readonly listeners = new Map<keyof AdServiceEvents, Set<Listener<never>>>();

  async initialize() {
    await googleAds.initialize();
    await googleAds.clearRequestConfiguration();
    // Until this line runs, the flag is true in every environment.
    if (!isProduction()) this.showProductionAds = false;
  }

  /** Registers a test device, or removes it when the id is null. */
  async applyTestAdConfiguration(id: string | null) {
    // A blank id counts as a removal: '  ' is trimmed to '' and becomes null.
    const testDeviceId = id?.trim() || null;
    if (testDeviceId && !isValidDeviceId(testDeviceId)) throw new Error('Invalid test device ID');
    if (!testDeviceId && this.showProductionAds) {
      throw new Error('Cannot remove test device ID while showing production ads');
    }
    const identifiers = testDeviceId ? [testDeviceId] : [];
    if (DeviceService.isEmulator()) identifiers.push(EMULATOR);
    // Awaited before any field changes, so a rejection by the SDK keeps the previous device and
    // emits nothing.
    await googleAds.setTestDevices(identifiers);

    const previousId = this.testDeviceId;
    this.testDeviceId = testDeviceId;
    // Replacing one device with another emits only the id event, because test mode stays on.
    if (Boolean(previousId) !== Boolean(testDeviceId)) this.emit('testModeChanged', this.isTestModeEnabled());
    // A null id is announced even when there was none before, while applying the same device again
    // stays silent.
    if (previousId !== testDeviceId || !testDeviceId) this.emit('testDeviceIdChanged', testDeviceId);
  }

  async removeTestAdId() {
    try {
      await this.applyTestAdConfiguration(null);
    } catch (error) {
      throw new Error(`Unable to remove test device ID: ${(error as Error).message}`);
    }
  }

  toggleShowProductionAds() {
    // Only switching on is guarded; switching off is possible without a device.
    if (!this.showProductionAds && !isProduction() && !this.testDeviceId) {
      throw new Error('Test device ID is not set');
    }
    this.showProductionAds = !this.showProductionAds;
    this.emit('showProductionAdsChanged', this.showProductionAds);
  }

  openAdInspector() {
    return googleAds.openInspector();
  }

  isTestModeEnabled() {
    return this.testDeviceId !== null;
  }

  getTestDeviceId() {
    return this.testDeviceId;
  }

  getShowProductionAds() {
    return this.showProductionAds;
  }

  addEventListener<Name extends keyof AdServiceEvents>(name: Name, listener: Listener<Name>) {
    const listeners = this.listeners.get(name) ?? new Set();
    // A set keeps a listener once, however often it is added for the same event.
    this.listeners.set(name, listeners.add(listener));
  }

  removeEventListener<Name extends keyof AdServiceEvents>(name: Name, listener: Listener<Name>) {
    this.listeners.get(name)?.delete(listener);
  }

  private emit<Name extends keyof AdServiceEvents>(name: Name, value: AdServiceEvents[Name]) {
    // Runs over a copy, so listeners that are added or removed during the round don't alter it.
    for (const listener of [...(this.listeners.get(name) ?? [])]) (listener as Listener<Name>)(value);
  }
}

export const GoogleAdService = new GoogleAdServiceClass();
