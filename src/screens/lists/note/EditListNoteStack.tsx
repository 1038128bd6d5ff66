import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ListScreenProvider } from '../ListScreenContext';
import { EditListNoteScreen } from './EditListNoteScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function EditListNoteStack() {
  const params = useRouteParams<'EditListNote'>();
  return (
    <ListScreenProvider id={params.listId} userId={params.userId}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="EditListNote" component={EditListNoteScreen} initialParams={params} />
      </Stack.Navigator>
    </ListScreenProvider>
  );
}
