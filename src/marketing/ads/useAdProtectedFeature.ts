/*
 * Puts a full-screen ad in front of a navigation when the remote settings and a count in the store
 * say that one is due. The wanted route then travels in the ad screen's params instead of being
 * opened; otherwise it opens directly.
 */
import { useCallback } from 'react';
import type { RouteName } from '@/navigation/RouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppStore } from '@/store/react';
import { selectAdProtectedNavigationCount } from '@/store/uiPersisted/uiPersistedSelectors';
import { incrementAdProtectedNavigationCount } from '@/store/uiPersisted/uiPersistedSlice';
import { getAdConfig } from './useAdConfig';
import { getAdOrdinal } from './useShouldShowAd';

export interface AdProtectedRoute {
  routeName: RouteName;
  routeParams?: object;
}

const selectCount = selectAdProtectedNavigationCount('InterstitialAd');

/** Opens screens that an ad may precede. */
export function useAdProtectedFeature() {
  const navigation = useSafeNavigation();
  const { dispatch, getState } = useAppStore();
  const navigateWithAd = useCallback(
    ({ routeName, routeParams, method }: AdProtectedRoute & { method?: 'navigate' | 'push' }) => {
      // Judged on the count before this opening is added: with frequency 3, no offset and no
      // limit, counts 0, 3 and 6 are due.
      const isAdDue = getAdOrdinal(getAdConfig('adInterstitialConfig'), selectCount(getState()));
      // Openings without an ad count too, or the count would stick at the first one that is not
      // due.
      dispatch(incrementAdProtectedNavigationCount('InterstitialAd'));
      const open = method === 'push' ? navigation.push : navigation.navigate;
      if (!isAdDue) return open(routeName, routeParams);
      const params = { navigation: { routeName, routeParams } };
      return open('InterstitialAd', { screen: 'InterstitialAd', params });
    },
    [navigation, dispatch, getState],
  );
  return { navigateWithAd };
}
