import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { updateUI } from '@/store/ui/uiSlice';
import { ReportButton } from './ReportButton';

const Stack = createNativeStackNavigator<ParamListBase>();

const Reviews = () =>
  ['5', '6'].map((subjectId) => (
    <ReportButton key={subjectId} resource={{ subjectType: 'Review', subjectId }} />
  ));

test('the reported review alone says so until the user moves on; without a connection nothing opens', async () => {
  const container = createNavigationContainerRef<ParamListBase>();
  const { store } = renderKit(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Reviews" component={Reviews} />
        <Stack.Screen name="NativeStack">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(
    () =>
      void store.dispatch(updateUI({ displayedReportedReviewId: '6', displayedReportedMediaItemId: '5' })),
  );
  screen.getByText('Report');
  screen.getByText('Report Submitted!');

  act(() => setReachable(store, false));
  fireEvent.click(screen.getByText('Report'));
  expect(container.getCurrentRoute()?.name).toBe('Reviews');

  act(() => setReachable(store, true));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  fireEvent.click(screen.getByText('Report'));
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'NativeStack',
    params: { screen: 'Report', params: { subjectId: '5', subjectType: 'Review' } },
  });
  expect(screen.queryByText('Report Submitted!')).toBeNull();
});
