import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react';
import { session } from '@/actions/testing/createTestStore';
import { renderKit } from '@/components/testing/renderKit';
import { updateModelsById } from '@/store/models/modelActions';
import { setSession } from '@/store/session/sessionSlice';
import { DeleteAccountScreen } from './DeleteAccountScreen';

const Stack = createNativeStackNavigator();

test.each([
  ['a camper deletes the account', false, 'delete_account', 'contact_support'],
  ['who manages campgrounds turns to support', true, 'contact_support', 'delete_account'],
])('%s', async (_, manager, shown, missing) => {
  const { store } = renderKit(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="DeleteAccount" component={DeleteAccountScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.queryByText('Need Some Help?')).toBeNull();
  await act(async () => {
    store.dispatch(setSession(session));
    store.dispatch(updateModelsById({ users: { 1: { id: '1', type: 'users', manager } } }));
  });
  expect(screen.getByTestId(shown)).toBeTruthy();
  expect(screen.queryByTestId(missing)).toBeNull();
});
