import { act, fireEvent, screen } from '@testing-library/react';
import { signIn } from '@/actions/session/signIn';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { appleSignIn } from '@/platform/appleSignIn';
import { facebook } from '@/platform/facebook';
import { googleSignIn } from '@/platform/googleSignIn';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { ThirdPartyAuth } from './ThirdPartyAuth';

jest.mock('@/actions/session/signIn', () => ({ signIn: jest.fn() }));

const user = { id: '5', type: 'users' };
const calls: string[] = [];
const sentCredentials = jest.mocked(signIn);
const note = (name: string) => () => void calls.push(name);
const inProgress = Object.assign(new Error('open'), { code: 'IN_PROGRESS' });
const cancelled = Object.assign(new Error('closed'), { code: '1001' });
const appleCredential = { user: 'a', authorizationCode: 'code', fullName: null, realUserStatus: 2 };

beforeEach(() => {
  jest.restoreAllMocks();
  calls.length = 0;
  sentCredentials.mockReset().mockReturnValue((async () => ({ user })) as never);
  jest.spyOn(AnalyticsService, 'event').mockImplementation((name) => {
    if (name.includes('authentication')) calls.push(name);
  });
  jest.spyOn(AnalyticsService, 'exception').mockImplementation((name) => void calls.push(name));
});

async function press(provider: string) {
  const { store } = renderKit(
    <ThirdPartyAuth
      onAuthStarted={note('started')}
      onAuthFailed={note('failed')}
      onAuthenticated={(signedIn, name) => calls.push(`${name} ${signedIn?.id}`)}
    />,
  );
  act(() => setReachable(store, true));
  const button = await screen.findByTestId(`continue_with_${provider}`);
  await act(async () => void fireEvent.click(button));
}

test('each provider hands over its own proof', async () => {
  jest.spyOn(appleSignIn, 'signIn').mockResolvedValue(appleCredential);
  await press('apple');
  expect(calls).toEqual(['started', 'apple_authentication_start', 'apple_authentication_success', 'apple 5']);
  const grant = 'urn:ietf:params:oauth:grant-type:apple:assertion:authorization-code';
  const userInfo = '{"realUserStatus":2}';
  expect(sentCredentials).toHaveBeenLastCalledWith({ grantType: grant, assertion: 'code', userInfo });
});

test.each<[string, string, () => unknown, string[]]>([
  [
    'the user closes the sheet of Apple',
    'apple',
    () => jest.spyOn(appleSignIn, 'signIn').mockRejectedValue(cancelled),
    ['apple_authentication_start', 'apple_authentication_cancelled'],
  ],
  [
    'Apple has no code',
    'apple',
    () =>
      jest.spyOn(appleSignIn, 'signIn').mockResolvedValue({ ...appleCredential, authorizationCode: null }),
    ['apple_authentication_start'],
  ],
  [
    'the server cannot answer',
    'google',
    () => {
      jest.spyOn(googleSignIn, 'signIn').mockResolvedValue('token');
      sentCredentials.mockReturnValue((async () => undefined) as never);
    },
    [],
  ],
  ['Google gives no token', 'google', () => jest.spyOn(googleSignIn, 'signIn').mockResolvedValue(null), []],
  [
    'Facebook is cancelled',
    'facebook',
    () => jest.spyOn(facebook, 'logIn').mockResolvedValue({ isCancelled: true }),
    [],
  ],
])('the attempt fails when %s', async (_, provider, prepare, events) => {
  prepare();
  await press(provider);
  expect(calls).toEqual(['started', ...events, 'failed']);
});

test('a sign-in left open at Google is closed and tried again, not for ever', async () => {
  jest.spyOn(googleSignIn, 'signIn').mockRejectedValue(inProgress);
  jest.spyOn(googleSignIn, 'hasCurrentUser').mockReturnValue(true);
  jest.spyOn(googleSignIn, 'revokeAccess').mockImplementation(async () => void calls.push('revoked'));
  await press('google');
  expect(calls).toEqual(['started', 'revoked', 'started', 'revoked', 'started', 'failed']);
});

test('Facebook forgets the last account before it asks', async () => {
  const logOut = jest.spyOn(facebook, 'logOut');
  const logIn = jest.spyOn(facebook, 'logIn').mockResolvedValue({ isCancelled: false });
  jest.spyOn(facebook, 'getAccessToken').mockResolvedValue('token');
  await press('facebook');
  const orderOf = (spy: jest.SpyInstance) => spy.mock.invocationCallOrder[0] ?? 0;
  expect(orderOf(logOut)).toBeLessThan(orderOf(logIn));
  expect(calls).toEqual(['started', 'facebook 5']);
});
