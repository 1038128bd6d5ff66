import { useContext, useEffect, useLayoutEffect } from 'react';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { useAppBottomSheetModalContext } from '../AppBottomSheetModalContext';
import { AuthActionContext } from '../AuthActionContext';

/** Closes the sign-in sheet as soon as somebody is signed in, and where it stands over the search. */
export function useSheetDismissal() {
  const { isModal, appNavigationRef } = useContext(AuthActionContext);
  const { authModalActions } = useAppBottomSheetModalContext();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  useLayoutEffect(() => {
    if (isModal && isAuthenticated) authModalActions?.dismiss();
  }, [isModal, isAuthenticated, authModalActions]);
  useEffect(() => {
    if (appNavigationRef?.current?.getCurrentRoute()?.name === 'Search') authModalActions?.dismiss();
  });
}
