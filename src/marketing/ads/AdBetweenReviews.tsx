import { View } from '@/components';
import type { AdSizeName } from '@/platform/googleAds/types';
import { AdInScrollContent } from './AdInScrollContent';
import { useAdConfig } from './useAdConfig';
import { useShouldShowAd } from './useShouldShowAd';

const CONFIG = 'adsBetweenReviewsConfig';
const defaultSizes: AdSizeName[] = ['MEDIUM_RECTANGLE'];

/** What stands before the review at this position of a list: nothing or an ad. */
export function AdBetweenReviews({ index }: { index: number }) {
  const isShown = useShouldShowAd(CONFIG, index);
  const { frequency, adSizes, loadTimeout, lazyLoadViewports, enabled } = useAdConfig(CONFIG);
  if (!isShown) return null;
  return (
    <>
      <AdInScrollContent
        adCode={`app-review-${Math.floor(index / frequency) + 1}`}
        adSizes={adSizes ?? defaultSizes}
        loadTimeout={loadTimeout}
        lazyLoadViewports={lazyLoadViewports}
        enabled={enabled}
      />
      <View.Divider marginVertical="mediumSmall" marginHorizontal="mediumLarge" />
    </>
  );
}
