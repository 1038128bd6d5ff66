import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyComponent } from '@/components/lazyComponent';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();
const MeScreen = lazyComponent(() => import('./MeScreen'), 'MeScreen');

/** The screens behind the Profile tab. */
export function MeStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="MeHome">
      <Stack.Screen name="MeHome" component={MeScreen} options={{ headerShown: false }} />
      {renderRoutes(Stack.Screen, ['GetHelpScreen', 'OfflineAreas', 'OfflineAreaDetails', 'PendingChanges'])}
    </Stack.Navigator>
  );
}
