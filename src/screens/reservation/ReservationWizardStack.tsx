import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';
import { ReservationPricingScreen } from './pricing/ReservationPricingScreen';
import { ReservationWizardScreen } from './ReservationWizardScreen';
import { ReservationSuccessScreen } from './success/ReservationSuccessScreen';
import { ReservationSummaryScreen } from './summary/ReservationSummaryScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Books a stay. */
export function ReservationWizardStack() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="ReservationWizard" component={ReservationWizardScreen} />
      <Stack.Screen name="ReservationPricing" component={ReservationPricingScreen} />
      <Stack.Screen
        name="ReservationSuccess"
        component={ReservationSuccessScreen}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name="ReservationSummary" component={ReservationSummaryScreen} />
      {renderRoutes(Stack.Screen, ['Select'], { Select: { headerShown: false } })}
    </Stack.Navigator>
  );
}
