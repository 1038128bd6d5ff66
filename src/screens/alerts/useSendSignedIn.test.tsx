import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore, session } from '@/actions/testing/createTestStore';
import { setSession } from '@/store/session/sessionSlice';
import { useSendSignedIn } from './useSendSignedIn';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));

test.each([
  ['the same user signs in there', session.userId, true, true],
  ['somebody else signs in', 'other', true, false],
  ['the screen was left before the sign-in', session.userId, false, false],
])('what met the end of its session, when %s', async (_name, userId, isFocused, isSentAgain) => {
  const store = createTestStore();
  const { result } = renderHook(useSendSignedIn, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const send = jest.fn(async () => true);
  send.mockImplementationOnce(async () => {
    store.dispatch(setSession(null));
    return false;
  });
  const sending = result.current(send);
  await send.mock.results[0].value;
  mockIsFocused = isFocused;
  store.dispatch(setSession({ ...session, userId }));
  expect(await sending).toBe(isSentAgain);
  expect(send).toHaveBeenCalledTimes(isSentAgain ? 2 : 1);
});
