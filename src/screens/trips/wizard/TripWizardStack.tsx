import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';
import { TripUpdateOverlay } from '../overlays/TripUpdateOverlay';
import { SavingContext } from './SavingContext';
import { TripWizardScreen } from './TripWizardScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Builds a trip. Each step is a screen of its own. */
export function TripWizardStack() {
  const { params } = useRoute();
  const saving = useState(false);
  return (
    <SavingContext value={saving}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="TripWizard" component={TripWizardScreen} initialParams={params} />
        {renderRoutes(Stack.Screen, ['AutocompleteScreen', 'Select'], { Select: { headerShown: false } })}
      </Stack.Navigator>
      <TripUpdateOverlay isVisible={saving[0]} label="Finding the best camping along your route...." />
    </SavingContext>
  );
}
