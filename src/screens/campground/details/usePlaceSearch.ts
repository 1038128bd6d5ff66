import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useHasChanged } from '@/components/hooks';
import { useRouteParams } from '@/navigation/useRouteParams';
import { browser } from '@/platform/browser';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { buildSettings } from '@/utils/buildSettings';

/**
 * A link names a place by words, which only the server can tell the id of. When it could not be asked, this gives the
 * means to follow the link again, and does so when the connection is back.
 */
export function usePlaceSearch(id: string): (() => void) | undefined {
  const { campgroundSlug } = useRouteParams<'CampgroundDetails'>();
  const slug = id.startsWith(':') ? campgroundSlug : undefined;
  const search = useCallback(() => {
    if (slug) browser.emitLink(`${buildSettings.DEEP_LINK_SCHEME}://camping/-/${encodeURIComponent(slug)}`);
  }, [slug]);

  const navigation = useNavigation();
  const isOffline = useAppSelector(selectIsOffline);
  const isBackOnline = useHasChanged(isOffline) && !isOffline;
  useEffect(() => {
    if (isBackOnline && navigation.isFocused()) search();
  }, [isBackOnline, navigation, search]);
  return slug ? search : undefined;
}
