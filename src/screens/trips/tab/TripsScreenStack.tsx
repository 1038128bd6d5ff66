import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';
import { TripsScreen } from './TripsScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Trips and saved lists. */
export const TripsScreenStack = () => (
  <Stack.Navigator {...stackProps} initialRouteName="Trips">
    <Stack.Screen name="Trips" component={TripsScreen} options={{ headerShown: false }} />
    {renderRoutes(Stack.Screen, [
      'TripsListScreen',
      'TripSummaryScreen',
      'AutocompleteScreen',
      'List',
      'Lists',
      'CampgroundDetails',
    ])}
  </Stack.Navigator>
);
