import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ScreenModeContext } from '@/components/hooks';
import { stackProps } from '@/navigation/stackProps';
import { InterstitialAdScreen } from './InterstitialAdScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Gives the ad's screen a header, which its place in the outer stacks lacks. */
export function InterstitialScreenStack() {
  return (
    <ScreenModeContext value="screen">
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="InterstitialAd" component={InterstitialAdScreen} />
      </Stack.Navigator>
    </ScreenModeContext>
  );
}
