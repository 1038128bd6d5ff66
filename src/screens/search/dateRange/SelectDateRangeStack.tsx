import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { SelectDateRange } from './SelectDateRange';

const Stack = createNativeStackNavigator<ParamListBase>();

export function SelectDateRangeStack() {
  const { params } = useRoute();
  return (
    <Stack.Navigator {...stackProps} initialRouteName="SelectDateRange">
      <Stack.Screen name="SelectDateRange" component={SelectDateRange} initialParams={params} />
    </Stack.Navigator>
  );
}
