import { useMemo, useState } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { standardsParser } from '@/components';
import { adSizes } from '@/marketing/ads/adSizes';
import { GAMBannerAd, type GAMBannerAdProps } from '@/marketing/ads/GAMBannerAd';
import { useAdConfig } from '@/marketing/ads/useAdConfig';
import { useShouldShowAd } from '@/marketing/ads/useShouldShowAd';
import { useAppSelector } from '@/store/react';
import { selectScreenViewsByName } from '@/store/uiPersisted/uiPersistedSelectors';

const CONFIG = 'adCampgroundFooterConfig';
const SIDE_ROOM = 10;

const selectViews = selectScreenViewsByName('CampgroundDetails');

export const getFooterAdSize = (frameWidth: number) =>
  frameWidth > adSizes.LEADERBOARD.width + SIDE_ROOM ? 'LEADERBOARD' : 'BANNER';

type PageSettings = Pick<
  GAMBannerAdProps,
  'onLoadFinished' | 'onAdSpaceFilled' | 'customTargeting' | 'manualImpressionConfig'
>;

/** The ad at the bottom of a place's page. */
export function CampgroundFooterGAMBannerAd({ gamBannerAdProps }: { gamBannerAdProps: PageSettings }) {
  const { width } = useSafeAreaFrame();
  const { loadTimeout, fallbackAdConfig, disableManualImpressions } = useAdConfig(CONFIG);
  const views = useAppSelector(selectViews);
  // The page counts its own view a moment later, which must not take the ad away again.
  const [isEnabled] = useState(Boolean(useShouldShowAd(CONFIG, views)));
  const size = getFooterAdSize(width);
  return (
    <GAMBannerAd
      {...gamBannerAdProps}
      adCode="campground-page-footer"
      adSizes={useMemo(() => [size], [size])}
      fixedSize
      isEnabled={isEnabled}
      loadTimeout={loadTimeout}
      hideOnLoadFailed
      disableManualImpressions={disableManualImpressions}
      // Another picture at every visit.
      fallbackAdConfig={useMemo(
        () => ({ ...fallbackAdConfig, imageCycleModulator: views }),
        [fallbackAdConfig, views],
      )}
      style={{ marginTop: standardsParser('base', true) }}
    />
  );
}
