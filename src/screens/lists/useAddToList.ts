import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import type { ColorToken } from '@/components/theme';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectCurrentUserLists } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { isSavedInList, usePendingSaves } from './pendingSaves';

const audience = { offlineUserWithoutDatabase: true };

/** Whether one of the user's lists holds the campground, and the way to the screen that changes it. */
export function useAddToList(campgroundId?: string, referralScreen?: string) {
  const navigation = useSafeNavigation();
  const pendingSaves = usePendingSaves();
  const isInLists = useAppSelector((state) =>
    selectCurrentUserLists(state).some((list) => isSavedInList(list, campgroundId, pendingSaves)),
  );
  const addToList = useOfflineGuardedCallback(
    () =>
      navigation.navigate('NativeStack', { screen: 'AddToList', params: { campgroundId, referralScreen } }),
    { audience },
  );
  const tintColor: ColorToken = isInLists ? '$colors-interactionActive' : '$colors-baseBrown';
  return { isInLists, addToList, tintColor, label: isInLists ? 'Saved' : 'Save' };
}
