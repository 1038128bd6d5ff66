import type { ParamListBase } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyComponent } from '@/components/lazyComponent';
import { stackProps } from '@/navigation/stackProps';
import { EditProfileScreen } from './EditProfileScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

const AutocompleteScreen = lazyComponent(
  () => import('@/map/autocomplete/AutocompleteScreen'),
  'AutocompleteScreen',
);

export function EditProfileStack() {
  const { params } = useRoute();
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="EditProfile" component={EditProfileScreen} initialParams={params} />
      <Stack.Screen name="AutocompleteScreen" component={AutocompleteScreen} />
    </Stack.Navigator>
  );
}
