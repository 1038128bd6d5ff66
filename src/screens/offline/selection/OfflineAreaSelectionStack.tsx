import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SearchMapProvider } from '@/map/contexts/SearchMapContext';
import { stackProps } from '@/navigation/stackProps';
import { WrappedSelectionScreen } from './OfflineAreaSelection';

const Stack = createNativeStackNavigator<ParamListBase>();

export function OfflineAreaSelectionStack() {
  const { params } = useRoute();
  return (
    <SearchMapProvider mapKey="search_tab">
      <Stack.Navigator {...stackProps} initialRouteName="OfflineAreaSelection">
        <Stack.Screen name="OfflineAreaSelection" component={WrappedSelectionScreen} initialParams={params} />
      </Stack.Navigator>
    </SearchMapProvider>
  );
}
