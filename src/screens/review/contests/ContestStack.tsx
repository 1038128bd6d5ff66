import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ContestsScreen } from './ContestsScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** The contests among reviewers, and the campers and campgrounds that one goes to from there. */
export function ContestStack() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="Contests" component={ContestsScreen} initialParams={useRouteParams<'Contests'>()} />
      {renderRoutes(Stack.Screen, ['Profile', 'AutocompleteScreen'])}
    </Stack.Navigator>
  );
}
