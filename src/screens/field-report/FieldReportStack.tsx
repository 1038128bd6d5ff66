import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useMemo, useReducer } from 'react';
import { renderRoutes } from '@/navigation/renderRoutes';
import { noHeader } from '@/navigation/routes';
import { stackProps } from '@/navigation/stackProps';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useNavigateToAddEditLocation } from '@/screens/add-edit-location/useNavigateToAddEditLocation';
import { FieldReportContext } from './FieldReportContext';
import { FieldReportScreen } from './FieldReportScreen';
import { defaultFieldReportState, fieldReportReducer } from './fieldReportState';

const Stack = createNativeStackNavigator<ParamListBase>();

/** A report from the spot: how good the connection is, and what the campground has. */
export function FieldReportStack() {
  const params = useRouteParams<'FieldReport'>();
  const [fieldReportState, fieldReportDispatch] = useReducer(fieldReportReducer, defaultFieldReportState);
  const navigateToAddEditLocation = useNavigateToAddEditLocation();
  const shared = useMemo(
    () => ({
      fieldReportState,
      fieldReportDispatch,
      openAddLocation: () => navigateToAddEditLocation({ mode: 'add' }),
    }),
    [fieldReportState, navigateToAddEditLocation],
  );
  return (
    <FieldReportContext value={shared}>
      <Stack.Navigator {...stackProps} screenOptions={noHeader}>
        <Stack.Screen name="FieldReport" component={FieldReportScreen} initialParams={params} />
        {renderRoutes(Stack.Screen, ['AuthActions', 'Join', 'SignIn'])}
      </Stack.Navigator>
    </FieldReportContext>
  );
}
