import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyComponent } from '@/components/lazyComponent';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();

// Loaded when first drawn, not before: running its code during start-up would hold up the tab bar.
const SearchScreen = lazyComponent(() => import('./SearchScreen'), 'SearchScreen');

/** The screens behind the Search tab. */
export function SearchStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="Search">
      <Stack.Screen name="Search" component={SearchScreen} options={{ headerShown: false }} />
      {renderRoutes(Stack.Screen, [
        'AutocompleteScreen',
        'CampgroundDetails',
        'Profile',
        'Trips',
        'OfflineAreaDetails',
        'OfflineAreas',
      ])}
    </Stack.Navigator>
  );
}
