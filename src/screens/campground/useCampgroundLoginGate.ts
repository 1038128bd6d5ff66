import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useRouteParams } from '@/navigation/useRouteParams';
import { RemoteConfigService } from '@/services/remoteConfig';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { useAppBottomSheetModalContext } from '../auth/AppBottomSheetModalContext';
import { useAuthModalHelper } from '../auth/exits/useAuthModalHelper';

const referralScreen = 'CampgroundDetails';
const delayMs = 2000;

/** Where the remote configuration asks for it, a page opened from the search calls for an account after a moment. */
export function useCampgroundLoginGate() {
  const { fromSearch } = useRouteParams<'CampgroundDetails'>();
  const isSignedOut = useAppSelector((state) => !selectCurrentUser(state));
  const { campgroundLoginGate } = (RemoteConfigService.getRemoteValue('aggressivePageGating') ?? {}) as {
    campgroundLoginGate?: boolean;
  };
  const { authModalActions } = useAppBottomSheetModalContext();
  const isGated = isSignedOut && Boolean(campgroundLoginGate && fromSearch);
  useAuthModalHelper(referralScreen);

  useFocusEffect(
    useCallback(() => {
      if (!isGated) return;
      const timer = setTimeout(() => authModalActions?.present({ referralScreen }), delayMs);
      return () => clearTimeout(timer);
    }, [isGated, authModalActions]),
  );
}
