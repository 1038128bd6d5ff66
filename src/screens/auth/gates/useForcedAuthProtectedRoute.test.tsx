import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { connectFakeApi } from '@/actions/testing/createTestStore';
import '../forced/ForcedAuthActionsStack';
import { useForcedAuthProtectedRoute } from './useForcedAuthProtectedRoute';

const Stack = createNativeStackNavigator<ParamListBase>();
const Start = () => null;
const Page = () => useForcedAuthProtectedRoute(<Text>The page</Text>, { startScreen: 'CamperType' });

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 20, right: 0, bottom: 0, left: 0 },
};

test('the page that asked for an account stays once the last question is answered', async () => {
  const { api, store } = connectFakeApi();
  const container = createNavigationContainerRef<ParamListBase>();
  api.resources.set('1', { id: '1', path: 'users', attributes: { name: 'Ann' } });
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="Start" component={Start} />
            <Stack.Screen name="Page" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  act(() => container.dispatch(CommonActions.navigate('Page', { orvoPageID: 'welcome' })));
  fireEvent.click(await screen.findByTestId('checkbox_rv'));
  fireEvent.click(screen.getByTestId('camper_type_submit'));
  await act(() => api.answerAll());
  await screen.findByText('The page');
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['Start', 'Page']);
});
