import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

export interface SearchParams {
  /** Starts the screen afresh. */
  reset?: boolean;
  showDriveTimeDrawer?: boolean;
  /** Opens the drawer a moment later. */
  initialShowDriveTimeDrawer?: boolean;
}

/**
 * What the Search screen was opened for, and the way to tick it off. The tab and its first screen have one name: while
 * the screen shows, it receives what was meant for the tab, with its own parameters inside.
 */
export function useSearchParams() {
  const navigation = useSafeNavigation();
  const { params: inner, ...own } = (useRoute().params ?? {}) as SearchParams & { params?: SearchParams };
  const clear = useCallback(
    () =>
      navigation.setParams({
        params: undefined,
        reset: undefined,
        showDriveTimeDrawer: undefined,
        initialShowDriveTimeDrawer: undefined,
      }),
    [navigation],
  );
  return { ...own, ...inner, clear };
}
