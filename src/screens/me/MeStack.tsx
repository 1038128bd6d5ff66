import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/navigation/lazyScreen';
import { stackProps } from '@/navigation/stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();
const MeScreen = lazyScreen(() => import('./MeScreen'), 'MeScreen');
const GetHelpScreen = lazyScreen(() => import('../help/GetHelpScreen'), 'GetHelpScreen');

/** The screens behind the Profile tab. */
export function MeStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="Me">
      <Stack.Screen name="Me" component={MeScreen} options={{ headerShown: false }} />
      <Stack.Screen name="GetHelpScreen" component={GetHelpScreen} />
    </Stack.Navigator>
  );
}
