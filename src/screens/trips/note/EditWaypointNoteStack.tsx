import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { useRouteParams } from '@/navigation/useRouteParams';
import { EditWaypointNoteScreen } from './EditWaypointNoteScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export const EditWaypointNoteStack = () => (
  <Stack.Navigator {...stackProps}>
    <Stack.Screen
      name="EditWaypointNote"
      component={EditWaypointNoteScreen}
      initialParams={useRouteParams<'EditWaypointNote'>()}
    />
  </Stack.Navigator>
);
