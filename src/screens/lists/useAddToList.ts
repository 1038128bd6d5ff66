import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import type { ColorToken } from '@/components/theme';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectCurrentUserLists } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';

const audience = { offlineUserWithoutDatabase: true };

/** Whether one of the user's lists holds the campground, and the way to the screen that changes it. */
export function useAddToList(campgroundId?: string, referralScreen?: string) {
  const navigation = useSafeNavigation();
  const isInLists = Boolean(
    useAppSelector(selectCurrentUserLists)?.some(({ meta }) =>
      meta.listItems.some((item) => item.campgroundId === campgroundId),
    ),
  );
  const addToList = useOfflineGuardedCallback(
    () =>
      navigation.navigate('NativeStack', { screen: 'AddToList', params: { campgroundId, referralScreen } }),
    { audience },
  );
  const tintColor: ColorToken = isInLists ? '$colors-interactionActive' : '$colors-baseBrown';
  return { isInLists, addToList, tintColor, label: isInLists ? 'Saved' : 'Save' };
}
