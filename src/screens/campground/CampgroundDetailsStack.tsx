import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { CampgroundDetailsScreen } from './CampgroundDetailsScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function CampgroundDetailsStack() {
  const { params } = useRoute();
  return (
    <Stack.Navigator {...stackProps} screenOptions={{ headerShown: false }}>
      <Stack.Screen name="CampgroundDetails" component={CampgroundDetailsScreen} initialParams={params} />
    </Stack.Navigator>
  );
}
