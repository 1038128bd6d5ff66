import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { OrvoDiscountsScreen } from './OrvoDiscountsScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function OrvoDiscountsStack() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="OrvoDiscounts" component={OrvoDiscountsScreen} />
    </Stack.Navigator>
  );
}
