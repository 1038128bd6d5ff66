import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { MapFullScreen } from './MapFullScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function MapFullScreenStack() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="MapFullScreen" component={MapFullScreen} />
    </Stack.Navigator>
  );
}
