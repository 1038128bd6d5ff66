import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { SelectScreen } from './SelectScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function SelectStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="Select">
      <Stack.Screen name="Select" component={SelectScreen} />
    </Stack.Navigator>
  );
}
