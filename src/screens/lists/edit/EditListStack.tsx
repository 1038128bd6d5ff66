import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ListScreenProvider } from '../ListScreenContext';
import { EditListScreen } from './EditListScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export function EditListStack() {
  const params = useRouteParams<'EditList'>();
  return (
    <ListScreenProvider id={params.listId} userId={params.userId}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="EditList" component={EditListScreen} initialParams={params} />
      </Stack.Navigator>
    </ListScreenProvider>
  );
}
