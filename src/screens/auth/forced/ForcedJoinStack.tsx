import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { authScreens } from '../flow/authScreens';
import { ForcedJoinScreen } from './ForcedJoinScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export const ForcedJoinStack = () => (
  <Stack.Navigator {...stackProps}>
    <Stack.Screen name="ForcedJoin" component={ForcedJoinScreen} />
    <Stack.Screen {...authScreens.magazine} />
  </Stack.Navigator>
);
