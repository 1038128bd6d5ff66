import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { createTestStore, session } from '@/actions/testing/createTestStore';
import { setSession } from '@/store/session/sessionSlice';
import { useAuthProtectedCallback } from './useAuthProtectedCallback';

const Stack = createNativeStackNavigator<ParamListBase>();
const action = jest.fn();

function Guarded() {
  const call = useAuthProtectedCallback(action, { resumeAfterAuth: true });
  return (
    <button type="button" onClick={call}>
      Add
    </button>
  );
}

/** Stands before the guarded action, so it hears first of the way back. */
function OnReturn({ run }: { run(): void }) {
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('focus', run), [navigation, run]);
  return null;
}

test.each([
  ['who comes back signed in, before the screen has heard of it, has the action done', true, 1],
  ['who comes back signed out and signs in later has not', false, 0],
])('%s', async (_what, isSignedInOnReturn, runs) => {
  action.mockClear();
  const store = createTestStore({});
  const signIn = () => void store.dispatch(setSession(session));
  const container = createNavigationContainerRef<ParamListBase>();
  let hasLeft = false;
  const comeBack = () => {
    if (hasLeft && isSignedInOnReturn) signIn();
  };
  render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="Start">
            {() => (
              <>
                <OnReturn run={comeBack} />
                <Guarded />
              </>
            )}
          </Stack.Screen>
          <Stack.Screen name="AuthActions">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.click(screen.getByText('Add'));
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('AuthActions'));
  hasLeft = true;
  act(() => container.goBack());
  act(signIn);
  expect(action).toHaveBeenCalledTimes(runs);
});
