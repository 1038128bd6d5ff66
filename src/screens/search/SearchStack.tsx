import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyComponent } from '@/components/lazyComponent';
import { PlainScreen } from '@/navigation/PlainScreen';
import { stackProps } from '@/navigation/stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();

// Loaded when first drawn, not before: running its code during start-up would hold up the tab bar.
const SearchScreen = lazyComponent(() => import('./SearchScreen'), 'SearchScreen');
const AutocompleteScreen = lazyComponent(
  () => import('@/map/autocomplete/AutocompleteScreen'),
  'AutocompleteScreen',
);
const CampgroundDetailsStack = lazyComponent(
  () => import('../campground/CampgroundDetailsStack'),
  'CampgroundDetailsStack',
);

const noHeader = { headerShown: false };

/** The screens behind the Search tab. */
export function SearchStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="Search">
      <Stack.Screen name="Search" component={SearchScreen} options={noHeader} />
      <Stack.Screen name="AutocompleteScreen" component={AutocompleteScreen} />
      <Stack.Screen name="CampgroundDetails" component={CampgroundDetailsStack} options={noHeader} />
      <Stack.Screen name="Profile" options={noHeader}>
        {() => <PlainScreen title="Profile" />}
      </Stack.Screen>
      <Stack.Screen name="Trips" options={noHeader}>
        {() => <PlainScreen title="Trips" />}
      </Stack.Screen>
      <Stack.Screen name="OfflineAreaDetails" options={noHeader}>
        {() => <PlainScreen title="Offline Map" />}
      </Stack.Screen>
      <Stack.Screen name="OfflineAreas" options={noHeader}>
        {() => <PlainScreen title="Offline Maps" />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
