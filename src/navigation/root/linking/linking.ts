import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { browser } from '@/platform/browser';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { getPathFromState } from './getPathFromState';
import { getStateFromPath } from './getStateFromPath';
import { NAVIGATION_LINKING_CONFIG } from './linkConfig';
import { APP_PREFIX, UNIVERSAL_PREFIX } from './linkHosts';
import { processDeepLink } from './processDeepLink';

async function getInitialURL(): Promise<null> {
  try {
    const url = await browser.getInitialURL();
    if (typeof url === 'string') processDeepLink(url, undefined, 'cold_start');
  } catch (error) {
    AnalyticsService.exception('get_initial_url_failed', error);
  }
  // The container would open the address as it stands.
  return null;
}

const subscribe = (listener: (url: string) => void) =>
  browser.addLinkListener((url) => {
    if (typeof url === 'string') processDeepLink(url, listener, 'backgrounded');
  });

export const linking = () =>
  ({
    prefixes: [APP_PREFIX, UNIVERSAL_PREFIX],
    getInitialURL,
    subscribe,
    config: NAVIGATION_LINKING_CONFIG,
    getStateFromPath,
    getPathFromState,
  }) satisfies LinkingOptions<ParamListBase>;
