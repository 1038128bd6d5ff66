import { buildSettings } from '@/utils/buildSettings';
import useGoogleAdState from './useGoogleAdState';

/** The banner that the ad service publishes for tests. */
export const TEST_AD_UNIT = 'ca-app-pub-3940256099942544/2934735716';

export function useGoogleAdUnitId(adCode: string) {
  const { showProductionAds } = useGoogleAdState();
  return showProductionAds ? `${buildSettings.GAM_AD_UNIT_PREFIX}/${adCode}` : TEST_AD_UNIT;
}
