import { useCallback } from 'react';
import type { RouteName } from '@/navigation/RouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

interface AdProtectedRoute {
  routeName: RouteName;
  routeParams?: object;
  method?: 'navigate' | 'push';
}

/** Opens screens that an ad may precede. */
export function useAdProtectedFeature() {
  const navigation = useSafeNavigation();
  const navigateWithAd = useCallback(
    ({ routeName, routeParams, method = 'navigate' }: AdProtectedRoute) =>
      navigation[method](routeName, routeParams),
    [navigation],
  );
  return { navigateWithAd };
}
