import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/navigation/lazyScreen';
import { stackProps } from '@/navigation/stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();
const AutocompleteScreen = lazyScreen(
  () => import('@/map/autocomplete/AutocompleteScreen'),
  'AutocompleteScreen',
);
const SearchScreen = lazyScreen(() => import('./SearchScreen'), 'SearchScreen');

/** The screens behind the Search tab. */
export function SearchStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="Search">
      <Stack.Screen name="Search" component={SearchScreen} options={{ headerShown: false }} />
      <Stack.Screen name="AutocompleteScreen" component={AutocompleteScreen} />
    </Stack.Navigator>
  );
}
