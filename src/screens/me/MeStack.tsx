import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyComponent } from '@/components/lazyComponent';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();
const MeScreen = lazyComponent(() => import('./MeScreen'), 'MeScreen');

// The tab stands at the right end of the bar: what it opens comes from the other side.
const screenOptions = { ...stackProps.screenOptions, animation: 'slide_from_left' } as const;

/** The Profile tab. */
export function MeStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="Me" screenOptions={screenOptions}>
      <Stack.Screen name="Me" component={MeScreen} options={{ headerShown: false }} />
      {renderRoutes(Stack.Screen, ['GetHelpScreen'])}
    </Stack.Navigator>
  );
}
