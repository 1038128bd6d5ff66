/*
 * Mirrors three settings of GoogleAdService in React state, so that components draw again when one
 * changes. The first values are read from the service at the first render; after mounting, its
 * events hand new values straight to the setters.
 */
import { useEffect, useState } from 'react';
import { GoogleAdService } from '@/services/ads/GoogleAdService';

/** The ad service's test state, kept current. */
export default function useGoogleAdState() {
  const [isTestModeEnabled, setIsTestModeEnabled] = useState(() => GoogleAdService.isTestModeEnabled());
  const [testDeviceId, setTestDeviceId] = useState(() => GoogleAdService.getTestDeviceId());
  const [showProductionAds, setShowProductionAds] = useState(() => GoogleAdService.getShowProductionAds());

  useEffect(() => {
    GoogleAdService.addEventListener('testModeChanged', setIsTestModeEnabled);
    GoogleAdService.addEventListener('testDeviceIdChanged', setTestDeviceId);
    GoogleAdService.addEventListener('showProductionAdsChanged', setShowProductionAds);
    // React keeps state setters the same between renders, so these are the very functions that
    // were added.
    return () => {
      GoogleAdService.removeEventListener('testModeChanged', setIsTestModeEnabled);
      GoogleAdService.removeEventListener('testDeviceIdChanged', setTestDeviceId);
      GoogleAdService.removeEventListener('showProductionAdsChanged', setShowProductionAds);
    };
  }, []);

  return { isTestModeEnabled, testDeviceId, showProductionAds };
}
