import { useCallback } from 'react';
import { useAppBottomSheetModalContext } from '../AppBottomSheetModalContext';
import type { AuthActionContextValue } from '../AuthActionContext';

/** The sheet goes, and the app behind it opens the search. */
export function useCloseSheet(appNavigationRef: AuthActionContextValue['appNavigationRef']) {
  const { authModalActions } = useAppBottomSheetModalContext();
  return useCallback(() => {
    authModalActions?.dismiss();
    setTimeout(() => appNavigationRef?.current?.navigate('Search'), 0);
  }, [authModalActions, appNavigationRef]);
}
