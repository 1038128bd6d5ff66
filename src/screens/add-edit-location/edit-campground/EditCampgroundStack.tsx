import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { stackProps } from '@/navigation/stackProps';
import { useAuthProtectedRoute } from '@/screens/auth/gates/useAuthProtectedRoute';
import { EditCampgroundScreen } from './EditCampgroundScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function EditCampgroundStack() {
  const route = useRoute().params as { params?: object } | undefined;
  // Who names the screen inside has its parameters used up by the sign-in flow, if that comes first.
  const [initialParams] = useState(route?.params ?? route);
  return useAuthProtectedRoute(
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="EditCampground" component={EditCampgroundScreen} initialParams={initialParams} />
    </Stack.Navigator>,
    { screenMode: 'screen' },
  );
}
