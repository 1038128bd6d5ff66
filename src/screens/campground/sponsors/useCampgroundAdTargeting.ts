import { useMemo } from 'react';
import { buildSettings } from '@/utils/buildSettings';
import { getAbbreviatedCategory } from '@/utils/campgrounds';
import { useCampground } from '../details/useCampground';

/** What the ads of a place's page are chosen by. */
export function useCampgroundAdTargeting() {
  const { type, detailedCategory, regionName } = useCampground();
  return useMemo(
    () => ({
      'category-app': getAbbreviatedCategory({ type, detailedCategory: detailedCategory ?? undefined }),
      'state-app': regionName ?? undefined,
      'env-app': buildSettings.ENV,
    }),
    [type, detailedCategory, regionName],
  );
}
