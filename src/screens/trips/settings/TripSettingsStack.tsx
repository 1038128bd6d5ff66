import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderRoutes } from '@/navigation/renderRoutes';
import { noHeader } from '@/navigation/routes';
import { stackProps } from '@/navigation/stackProps';
import { TripSettingsForm } from './TripSettingsForm';
import { TripSettingsScreen } from './TripSettingsScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Changes the displayed trip after it was built. */
export const TripSettingsStack = () => (
  <TripSettingsForm>
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="TripSettings" component={TripSettingsScreen} options={noHeader} />
      {renderRoutes(Stack.Screen, ['AutocompleteScreen'])}
    </Stack.Navigator>
  </TripSettingsForm>
);
