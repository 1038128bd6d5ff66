import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyComponent } from '@/components/lazyComponent';
import { stackProps } from '@/navigation/stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();
const MeScreen = lazyComponent(() => import('./MeScreen'), 'MeScreen');
const GetHelpScreen = lazyComponent(() => import('../help/GetHelpScreen'), 'GetHelpScreen');

/** The screens behind the Profile tab. */
export function MeStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="Me">
      <Stack.Screen name="Me" component={MeScreen} options={{ headerShown: false }} />
      <Stack.Screen name="GetHelpScreen" component={GetHelpScreen} />
    </Stack.Navigator>
  );
}
