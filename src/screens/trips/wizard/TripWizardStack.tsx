import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';
import { TripWizardScreen } from './TripWizardScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Builds a trip. Each step is a screen of its own. */
export function TripWizardStack() {
  const { params } = useRoute();
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="TripWizard" component={TripWizardScreen} initialParams={params} />
      {renderRoutes(Stack.Screen, ['AutocompleteScreen', 'Select'], { Select: { headerShown: false } })}
    </Stack.Navigator>
  );
}
