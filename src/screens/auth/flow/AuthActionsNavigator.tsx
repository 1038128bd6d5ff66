import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { AuthActionsScreen } from './AuthActionsScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** The route "AuthActions" of the root stack. */
export function AuthActionsNavigator() {
  const { params } = useRoute();
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen
        name="AuthActions"
        component={AuthActionsScreen}
        options={{ headerShown: false }}
        initialParams={params}
      />
    </Stack.Navigator>
  );
}
