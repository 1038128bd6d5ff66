import { useContext, useMemo } from 'react';
import { useAppBottomSheetModalContext } from '@/screens/auth/AppBottomSheetModalContext';
import { AuthActionContext } from '@/screens/auth/AuthActionContext';

/**
 * Inside the app-wide sign-in sheet, what closing a screen does: the sheet goes, and the app behind it opens the
 * search. Nothing elsewhere.
 */
export function useSheetClose(): (() => void) | undefined {
  const { isModal, appNavigationRef } = useContext(AuthActionContext);
  const { authModalActions } = useAppBottomSheetModalContext();
  return useMemo(() => {
    if (!isModal) return undefined;
    return () => {
      authModalActions?.dismiss();
      setTimeout(() => appNavigationRef?.current?.navigate('Search'), 0);
    };
  }, [isModal, appNavigationRef, authModalActions]);
}
