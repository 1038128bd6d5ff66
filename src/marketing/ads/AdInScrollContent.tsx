import { useMemo, useState } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { AdSizeName } from '@/platform/googleAds/types';
import { VisibilitySensor } from '../inline/VisibilitySensor';
import { GAMBannerAd } from './GAMBannerAd';

export interface AdInScrollContentProps {
  adCode: string;
  adSizes: AdSizeName[];
  loadTimeout: number;
  /** How many window heights below the window it begins to load. */
  lazyLoadViewports?: number;
  enabled?: boolean;
}

/** A banner between the rows of a list. It loads when the row comes near. */
export function AdInScrollContent({
  adCode,
  adSizes,
  loadTimeout,
  lazyLoadViewports = 0.7,
  enabled = true,
}: AdInScrollContentProps) {
  const { height: windowHeight } = useSafeAreaFrame();
  const [adSpotIsVisible, setIsVisible] = useState(false);
  const [isNear, setIsNear] = useState(false);
  const impressions = useMemo(() => ({ enabled: true, adSpotIsVisible }), [adSpotIsVisible]);
  const look = ({ y }: { y: number }) => {
    // Rows that are not laid out yet are all at 0.
    if (y !== 0 && y < windowHeight * (1 + lazyLoadViewports)) setIsNear(true);
  };
  return (
    <VisibilitySensor onChange={setIsVisible} onPositionChange={look} viewabilityPercentageThreshold={50}>
      {isNear && (
        <GAMBannerAd
          adCode={adCode}
          adSizes={adSizes}
          isEnabled={enabled}
          loadTimeout={loadTimeout}
          hideOnLoadFailed
          manualImpressionConfig={impressions}
        />
      )}
    </VisibilitySensor>
  );
}
