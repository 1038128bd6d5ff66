import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { connectFakeApi } from '@/actions/testing/createTestStore';
import { updateModelsById } from '@/store/models/modelActions';
import { EditListStack } from './EditListStack';

const Stack = createNativeStackNavigator();

test('a list that was deleted on another device says so when its new title is saved', async () => {
  const { api, store } = connectFakeApi();
  const list = { id: '7', type: 'lists', title: 'Lakes', authorId: '1' };
  act(() => void store.dispatch(updateModelsById({ lists: { 7: list } } as never)));
  render(
    <Provider store={store}>
      <SafeAreaProvider
        initialMetrics={{
          frame: { x: 0, y: 0, width: 375, height: 667 },
          insets: { top: 0, right: 0, bottom: 0, left: 0 },
        }}
      >
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="EditListStack" component={EditListStack} initialParams={{ listId: '7' }} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  fireEvent.change(await screen.findByLabelText('Title'), { target: { value: 'Rivers' } });
  fireEvent.click(screen.getAllByText('Save')[0]);
  await act(() => api.answerAll());
  expect(await screen.findByText('This list is no longer there.')).toBeTruthy();
});
