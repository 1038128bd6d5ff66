import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';
import { ForcedJoinScreen } from './ForcedJoinScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export const ForcedJoinStack = () => (
  <Stack.Navigator {...stackProps}>
    <Stack.Screen name="ForcedJoin" component={ForcedJoinScreen} />
    {renderRoutes(Stack.Screen, ['MagazineView'])}
  </Stack.Navigator>
);
