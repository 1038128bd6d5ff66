import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { FakeApi } from '@/actions/testing/FakeApi';
import { quarvelModelInstance } from '@/api/clients';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { ReportScreen } from './ReportScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Controls take two quick presses for one. */
const pressReport = async () => {
  fireEvent.click(screen.getByText('Report'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
};

test('a report whose answer got lost is sent again as the same one', async () => {
  const api = new FakeApi();
  quarvelModelInstance.defaults.adapter = api.adapter;
  const report = { name: 'Report', params: { subjectId: '5', subjectType: 'Review' } };
  const { store } = renderKit(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Reviews' }, report] }}>
      <Stack.Navigator>
        <Stack.Screen name="Reviews">{() => null}</Stack.Screen>
        <Stack.Screen name="Report" component={ReportScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => setReachable(store, true));
  fireEvent.click(screen.getByText('Spam / Scam'));
  await pressReport();
  const [exchange] = api.exchanges;
  api.receive(exchange);
  await act(async () => exchange.lose());
  expect(store.getState().ui.displayedReportedReviewId).toBeFalsy();
  screen.getByText('Your report may not have arrived. Please try again.');
  await pressReport();
  await act(() => api.answerAll());
  expect(store.getState().ui.displayedReportedReviewId).toBe('5');
  expect(api.resources.size).toBe(1);
});
