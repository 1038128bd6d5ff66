import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useContext } from 'react';
import { ScreenModeContext } from '@/components/hooks';
import { stackProps } from '@/navigation/stackProps';
import { AuthActionContext } from '../AuthActionContext';
import { AuthActions } from './AuthActions';
import { authScreens, type FlowScreen } from './authScreens';

const Stack = createNativeStackNavigator<ParamListBase>();

const { help, magazine, confirmation, join, signIn, camperType } = authScreens;
const followingScreens: FlowScreen[] = [help, magazine, join, signIn, confirmation, camperType];

/** The sign-in flow inside the app-wide sheet. */
export function ModalAuthActionStack() {
  const { initialScreen } = useContext(AuthActionContext);
  return (
    <ScreenModeContext value="screen">
      <Stack.Navigator
        {...stackProps}
        initialRouteName={initialScreen ?? 'AuthActions'}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen name="AuthActions" component={AuthActions} />
        {followingScreens.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
      </Stack.Navigator>
    </ScreenModeContext>
  );
}
