import { inMeTabs } from '@/navigation/mePages';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';

/** The way to a person's profile; one's own is in the Me tab. */
export function useOpenProfile(userId?: string) {
  const navigation = useSafeNavigation();
  const isOwn = useIsCurrentUser(userId);
  return () => {
    if (isOwn) navigation.navigate('Root', inMeTabs({ screen: 'Me' }));
    else if (userId) navigation.push('Profile', { userId });
  };
}
