import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { SheetCloseContext } from '@/navigation/headers/SheetCloseContext';
import { isAndroid } from '@/utils/platform';
import { type AuthModalData, useAppBottomSheetModalContext } from '../AppBottomSheetModalContext';
import { AuthActionContext, type AuthActionContextValue } from '../AuthActionContext';
import { ModalAuthActionStack } from '../flow/ModalAuthActionStack';
import { useCloseSheet } from './useCloseSheet';

interface Props extends AuthModalData {
  appNavigationRef: AuthActionContextValue['appNavigationRef'];
}

const Stack = createNativeStackNavigator<ParamListBase>();

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  statusBarStyle: 'dark',
  ...(isAndroid && {
    statusBarBackgroundColor: 'transparent',
    statusBarTranslucent: true,
    navigationBarHidden: true,
  }),
};

/** The sheet's own navigation: its screens move while the app's stay where they are. */
export function SheetFlow({ appNavigationRef, initialScreen, referralScreen }: Props) {
  const { bottomSheetNavigationRef } = useAppBottomSheetModalContext();
  const flow = useMemo(
    () => ({ isModal: true, appNavigationRef, initialScreen, referralScreen }),
    [appNavigationRef, initialScreen, referralScreen],
  );
  const close = useCloseSheet(appNavigationRef);
  return (
    <NavigationContainer ref={bottomSheetNavigationRef} documentTitle={{ enabled: false }}>
      <AuthActionContext value={flow}>
        <SheetCloseContext value={close}>
          <Stack.Navigator screenOptions={screenOptions}>
            <Stack.Screen name="Root" component={ModalAuthActionStack} />
          </Stack.Navigator>
        </SheetCloseContext>
      </AuthActionContext>
    </NavigationContainer>
  );
}
