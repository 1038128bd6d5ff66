import { useEffect, useRef } from 'react';
import { platformLog } from '../log';
import type { BannerAdViewProps, GoogleAds } from './types';

const record = async (call: string, ...args: unknown[]) => platformLog.record('googleAds', call, args);

export const googleAds: GoogleAds = {
  initialize: () => record('initialize'),
  setTestDevices: (identifiers) => record('setTestDevices', identifiers),
  clearRequestConfiguration: () => record('clearRequestConfiguration'),
  async openInspector() {
    record('openInspector');
    throw new Error('The ad inspector is not available here');
  },
};

/** There are no ads: every request is logged and fails. */
export function BannerAdView({ unitId, sizes, customTargeting, onFailed }: BannerAdViewProps) {
  const request = useRef({ sizes, customTargeting, onFailed });
  request.current = { sizes, customTargeting, onFailed };
  useEffect(() => {
    const { onFailed: fail, ...options } = request.current;
    record('requestBanner', unitId, options);
    fail(new Error('Ads are not available here'));
  }, [unitId]);
  return null;
}
