import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { CampgroundDetailsScreen } from './CampgroundDetailsScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

interface StackParams {
  screen?: string;
  initial?: boolean;
  path?: string;
  params?: object;
}

/** A link hands the place's parameters over one level deeper than a screen does. */
function getScreenParams({ screen, initial, path, params, ...own }: StackParams) {
  return { ...own, ...params };
}

export function CampgroundDetailsStack() {
  const params = getScreenParams(useRoute().params ?? {});
  return (
    <Stack.Navigator {...stackProps} screenOptions={{ headerShown: false }}>
      <Stack.Screen name="CampgroundDetails" component={CampgroundDetailsScreen} initialParams={params} />
    </Stack.Navigator>
  );
}
