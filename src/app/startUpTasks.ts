import { getGeoIPLocation } from '@/map/geolocation/getGeoIPLocation';
import { MarketingService } from '@/marketing/MarketingService';
import { ping } from '@/navigation/root/network/ping';
import { updateNetworkStatus } from '@/navigation/root/network/updateNetworkStatus';
import { findDb } from '@/offline/download/findDb';
import { netInfo } from '@/platform/netInfo';
import { permissions } from '@/platform/permissions';
import { GoogleAdService } from '@/services/ads/GoogleAdService';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { AdjustService } from '@/services/analytics/outlets/AdjustService';
import { DeviceService } from '@/services/DeviceService';
import { KeyValue } from '@/services/KeyValue';
import { RemoteConfigService } from '@/services/remoteConfig/RemoteConfigService';
import { store } from '@/store/store';
import { buildDirectories } from './buildDirectories';
import { waitForSavedState } from './persistGate';

const ignore = () => {};

/** Reports a start-up step with the time it took; `diff` counts down from the launch, so it is never positive. */
export function reportStep(name: string, appStart: number) {
  const now = Date.now();
  AnalyticsService.event(name, { appStart, now, diff: appStart - now });
}

async function loadNetInfo(appStart: number) {
  const state = await netInfo.fetch();
  reportStep('app_load_net_info', appStart);
  const undetermined = state.isConnected === true && state.isInternetReachable === null;
  if (undetermined) await store.dispatch(ping(2000));
  else store.dispatch(updateNetworkStatus(state));
}

async function allowWifiName() {
  netInfo.configure({ shouldFetchWiFiSSID: (await permissions.check('location')) === 'granted' });
}

/** Everything that start-up waits for, all begun at once. Only the last may fail. */
export function beginStartUpTasks(appStart: number): Promise<unknown>[] {
  const report = (name: string) => () => reportStep(name, appStart);
  return [
    RemoteConfigService.initialize().then(
      report('app_load_remote_config'),
      report('app_load_remote_config_error'),
    ),
    MarketingService.initialize().then(report('app_load_remote_marketing_service')).catch(ignore),
    buildDirectories().then(report('app_load_build_directories')),
    DeviceService.initialize()
      .then(report('app_load_device_service'))
      .then(() => void store.dispatch(getGeoIPLocation()))
      .catch(ignore),
    AdjustService.initialize().then(report('app_load_adjust_service')).catch(ignore),
    KeyValue.initialize()
      .then(report('app_load_key_value'))
      .then(() => KeyValue.setItem('sessionTimeStamp', appStart))
      .catch(ignore),
    loadNetInfo(appStart).catch((error) => AnalyticsService.exception('netinfo_error', error)),
    waitForSavedState()
      .then(report('app_load_persis_store'))
      .then(() => store.dispatch(findDb()))
      .catch((error) => AnalyticsService.exception('persist_store_resolve_error', error)),
    GoogleAdService.initialize()
      .then(report('app_load_google_ad_service'))
      .catch((error) => AnalyticsService.exception('google_ads_init_error', error)),
    allowWifiName(),
  ];
}
