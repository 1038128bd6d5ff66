import { useCallback } from 'react';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { navigateNext } from '@/utils/navigateNext';
import type { SearchFilters } from './combineAppliedFilters';

// The Search tab must stand below the filters before they open.
const SEARCH_RESET_MS = 1500;

interface PrefilledFilters {
  prefilledFields?: SearchFilters;
  scrollTo?: string;
  disableRootNavigation?: boolean;
  immediateNavigation?: boolean;
}

/** Opens the filters screen with values filled in. */
export function usePrefilledSearchFilterNavigate() {
  const navigation = useSafeNavigation();
  return useCallback(
    ({ prefilledFields, scrollTo, disableRootNavigation, immediateNavigation }: PrefilledFilters) => {
      if (!disableRootNavigation) {
        navigation.navigate('Root', {
          screen: 'Search',
          params: { screen: 'Search', params: { reset: true } },
        });
      }
      const openFilters = () =>
        navigation.navigate('NativeStack', {
          screen: 'SearchFilters',
          params: { scrollTo, prefilledFields },
        });
      if (immediateNavigation) openFilters();
      else navigateNext(openFilters, SEARCH_RESET_MS);
    },
    [navigation],
  );
}
