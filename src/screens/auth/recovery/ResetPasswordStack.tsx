import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { ResetPasswordScreen } from './ResetPasswordScreen';
import { ResetPasswordSuccessScreen } from './ResetPasswordSuccessScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** What the link of a reset e-mail opens. */
export const ResetPasswordStack = () => (
  <Stack.Navigator {...stackProps} initialRouteName="ResetPassword">
    <Stack.Screen name="ResetPassword" component={ResetPasswordScreen} />
    <Stack.Screen name="ResetPasswordSuccess" component={ResetPasswordSuccessScreen} />
  </Stack.Navigator>
);
