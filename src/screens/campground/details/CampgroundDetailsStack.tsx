import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderRoutes } from '@/navigation/renderRoutes';
import { stackProps } from '@/navigation/stackProps';
import { CampgroundDetailsScreen } from './CampgroundDetailsScreen';
import { CampgroundDetailsStackProvider } from './CampgroundDetailsStackContext';
import { useStackParams } from './useStackParams';

const Stack = createNativeStackNavigator<ParamListBase>();

/** One place: its page and every screen behind it. */
export function CampgroundDetailsStack() {
  const params = useStackParams();
  const { campgroundId = '', locationType = '' } = params;
  return (
    <CampgroundDetailsStackProvider id={String(campgroundId)} locationType={String(locationType)}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="CampgroundDetails" component={CampgroundDetailsScreen} initialParams={params} />
        {renderRoutes(Stack.Screen, [
          'MediaViewer',
          'AllMedia',
          'AllReviews',
          'Review',
          'MagazineView',
          'Profile',
          'Features',
        ])}
      </Stack.Navigator>
    </CampgroundDetailsStackProvider>
  );
}
