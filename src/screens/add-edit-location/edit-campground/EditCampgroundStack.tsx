import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { stackProps } from '@/navigation/stackProps';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAuthProtectedRoute } from '@/screens/auth/gates/useAuthProtectedRoute';
import { EditCampgroundScreen } from './EditCampgroundScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function EditCampgroundStack() {
  const [initialParams] = useState(useRouteParams<'EditCampground'>());
  return useAuthProtectedRoute(
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="EditCampground" component={EditCampgroundScreen} initialParams={initialParams} />
    </Stack.Navigator>,
    { screenMode: 'screen' },
  );
}
