import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { ChangePasswordScreen } from './ChangePasswordScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export const ChangePasswordStack = () => (
  <Stack.Navigator {...stackProps} initialRouteName="ChangePassword">
    <Stack.Screen name="ChangePassword" component={ChangePasswordScreen} />
  </Stack.Navigator>
);
