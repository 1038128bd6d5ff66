import { useNavigation } from '@react-navigation/native';
import { useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';

/**
 * For screens behind the sign-in. What fails because the session has ended is sent again when the same user has signed
 * in there. `send` says whether the server took it.
 */
export function useSendSignedIn() {
  const store = useAppStore();
  const navigation = useNavigation();
  const getUserId = () => selectCurrentUserId(store.getState());
  const waitForSignIn = () =>
    new Promise<void>((resolve) => {
      const unsubscribe = store.subscribe(() => {
        if (!getUserId()) return;
        unsubscribe();
        resolve();
      });
    });

  return async (send: () => Promise<boolean>) => {
    const userId = getUserId();
    const isAccepted = await send();
    if (isAccepted || getUserId()) return isAccepted;
    await waitForSignIn();
    return getUserId() === userId && navigation.isFocused() && send();
  };
}
