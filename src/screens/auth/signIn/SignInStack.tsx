import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useContext } from 'react';
import { ScreenModeContext } from '@/components/hooks';
import { stackProps } from '@/navigation/stackProps';
import { AuthActionContext } from '../AuthActionContext';
import { ForgotPassword } from '../recovery/ForgotPassword';
import { ForgotPasswordSuccess } from '../recovery/ForgotPasswordSuccess';
import { AUTH_OPTIONS } from './authOptions';
import { SignInScreen } from './SignInScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function SignInStack() {
  const { params } = useRoute();
  const { isModal } = useContext(AuthActionContext);
  return (
    <ScreenModeContext value={isModal ? 'modal' : 'screen'}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="SignIn" component={SignInScreen} options={AUTH_OPTIONS} initialParams={params} />
        <Stack.Screen name="ForgotPassword" component={ForgotPassword} />
        <Stack.Screen name="ForgotPasswordSuccess" component={ForgotPasswordSuccess} />
      </Stack.Navigator>
    </ScreenModeContext>
  );
}
