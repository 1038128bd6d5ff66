import { useImperativeHandle, useRef } from 'react';
import mobileAds, { GAMBannerAd, GAMBannerAdSize } from 'react-native-google-mobile-ads';
import type { BannerAdViewProps, GoogleAds } from './types';

export const googleAds: GoogleAds = {
  async initialize() {
    await mobileAds().initialize();
  },
  setTestDevices: async (testDeviceIdentifiers) =>
    mobileAds().setRequestConfiguration({ testDeviceIdentifiers }),
  clearRequestConfiguration: async () => mobileAds().setRequestConfiguration({}),
  openInspector: async () => mobileAds().openAdInspector(),
};

export function BannerAdView({
  ref,
  unitId,
  sizes,
  customTargeting,
  manualImpressions,
  onLoaded,
  onFailed,
}: BannerAdViewProps) {
  const banner = useRef<GAMBannerAd>(null);
  useImperativeHandle(ref, () => ({
    recordManualImpression: () => banner.current?.recordManualImpression(),
  }));
  return (
    <GAMBannerAd
      ref={banner}
      unitId={unitId}
      sizes={sizes.map((name) => GAMBannerAdSize[name] ?? GAMBannerAdSize.BANNER)}
      requestOptions={{ requestNonPersonalizedAdsOnly: true, customTargeting }}
      manualImpressionsEnabled={manualImpressions}
      onAdLoaded={onLoaded}
      onAdFailedToLoad={onFailed}
    />
  );
}
