import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type RefObject, Suspense } from 'react';
import { lazyComponent } from '@/components/lazyComponent';
import { useAppBottomSheetModalContext } from '../AppBottomSheetModalContext';

const AuthSheet = lazyComponent(() => import('./AuthSheet'), 'AuthSheet');

interface Props {
  appNavigationRef: RefObject<NavigationContainerRef<ParamListBase> | null>;
}

/** The place of the app-wide sign-in sheet, which most visits never see. */
export function AuthActionModal({ appNavigationRef }: Props) {
  const { isSheetWanted } = useAppBottomSheetModalContext();
  return <Suspense>{isSheetWanted && <AuthSheet appNavigationRef={appNavigationRef} />}</Suspense>;
}
