import { View } from '@/components';
import type { ListedPlace } from '@/map/search/listedPlace';
import { AdInScrollContent } from '@/marketing/ads/AdInScrollContent';
import { useAdConfig } from '@/marketing/ads/useAdConfig';
import { useShouldShowAd } from '@/marketing/ads/useShouldShowAd';
import type { AdSizeName } from '@/platform/googleAds/types';

const defaultSizes: AdSizeName[] = ['MEDIUM_RECTANGLE'];

/** The ads' rhythm is that of the results, the ads themselves are set up like those between reviews. */
const RHYTHM = 'adsBetweenSearchResultsConfig';
const SETTINGS = 'adsBetweenReviewsConfig';

/** Whether ads may stand between the results, which then have no fixed places. */
export function useHasAdsBetweenResults() {
  const rhythm = useAdConfig(RHYTHM);
  const settings = useAdConfig(SETTINGS);
  return rhythm.enabled && settings.enabled;
}

/** What stands between two results: nothing or an ad. */
export function AdBetweenSearchResults({ leadingItem }: { leadingItem?: ListedPlace & { index?: number } }) {
  const { index } = leadingItem ?? {};
  const ordinal = useShouldShowAd(RHYTHM, index === undefined ? undefined : index + 1);
  const { enabled, loadTimeout, adSizes, lazyLoadViewports } = useAdConfig(SETTINGS);
  if (!ordinal || !enabled) return null;
  return (
    <View.Column marginTop="mediumLarge" marginBottom="small">
      <AdInScrollContent
        adCode={`app-results-list-${ordinal}`}
        adSizes={adSizes ?? defaultSizes}
        loadTimeout={loadTimeout}
        lazyLoadViewports={lazyLoadViewports}
        enabled={enabled}
      />
    </View.Column>
  );
}
