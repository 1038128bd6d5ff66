import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '@/actions/testing/createTestStore';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateRequests } from '@/store/requests/requestsSlice';
import { updateUI } from '@/store/ui/uiSlice';
import { FormRequestError, type FormRequestErrorProps } from './FormRequestError';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) =>
    require('react').useEffect(() => (mockIsFocused ? effect() : undefined), [effect]),
}));
beforeEach(() => {
  mockIsFocused = true;
});

const refused = (...details: string[]) =>
  Object.assign(new Error('refused'), {
    name: 'JSONApiError',
    errors: details.map((detail) => ({ title: `${detail}!`, detail })),
  });

function renderBox(props: FormRequestErrorProps) {
  const store = createTestStore();
  const { unmount } = render(
    <Provider store={store}>
      <FormRequestError {...props} />
    </Provider>,
  );
  return { store, unmount };
}

test('shows why the named request was refused, and forgets it on leaving', () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  const getErrors = jest.fn();
  const formSubmitUrl = 'PATCH-list-items/5';
  const { store, unmount } = renderBox({ formSubmitUrl, getErrors, shouldSendAmplitudeJoinError: true });
  act(() => void store.dispatch(updateRequests('list-items/5', 'PATCH')));
  expect(screen.getByTestId('loading_overlay')).toBeTruthy();
  act(() => void store.dispatch(updateRequests('list-items/5', 'PATCH', refused('Taken', 'Too long'))));
  expect(screen.queryByTestId('loading_overlay')).toBeNull();
  expect([screen.getByText('Taken'), screen.getByText('Too long')]).toHaveLength(2);
  expect(getErrors.mock.calls).toEqual([[expect.objectContaining({ length: 2 })]]);
  expect(event.mock.calls).toEqual([
    ['account_sign_up_error', { errorSource: 'Server side', errorType: 'Taken!' }],
  ]);
  unmount();
  expect(store.getState().requests.PATCH['list-items/5']).toBeNull();
});

test.each([
  [true, null],
  [false, 'no network connection'],
])('a missing connection, when the write can wait: %s', (canCommitOffline, shown) => {
  const { store } = renderBox({ formSubmitUrl: 'POST-reviews', canCommitOffline });
  act(() => void store.dispatch(updateRequests('reviews', 'POST', refused('no network connection'))));
  expect(screen.queryByText(/./)?.textContent ?? null).toBe(shown);
});

const serverError = (status: number, explanation?: object) =>
  Object.assign(new Error(`Request failed with status code ${status}`), { status, explanation });

test.each([
  [refused('Taken'), 'Taken'],
  [Object.assign(refused(), { errors: [{ title: 'Locked' }] }), 'Locked'],
  [serverError(503, { title: 'Moving', detail: 'Back at noon' }), 'Back at noon'],
  [serverError(403, { title: 'Account locked' }), 'Account locked'],
  [serverError(503), 'Something went wrong on our side. Please try again in a moment.'],
  [serverError(400, {}), 'Something went wrong on our side. Please try again in a moment.'],
])("the server's own words come first: %j", (failure, shown) => {
  const { store } = renderBox({ formSubmitUrl: 'POST-reviews' });
  act(() => void store.dispatch(updateRequests('reviews', 'POST', failure)));
  expect(screen.getByText(shown)).toBeTruthy();
});

test('a refusal greets nobody but who sent the form', () => {
  const store = createTestStore();
  const visit = () =>
    render(
      <Provider store={store}>
        <FormRequestError formSubmitUrl="POST-users" />
      </Provider>,
    );
  const record = (error?: Error) => act(() => void store.dispatch(updateRequests('users', 'POST', error)));
  const { unmount } = visit();
  record();
  unmount();
  record(refused('Too late'));
  visit();
  expect(screen.queryByText('Too late')).toBeNull();
  record();
  record(refused('Taken'));
  expect(screen.getByText('Taken')).toBeTruthy();
  // As on a page without a box of its own.
  visit();
  expect(screen.queryByText('Taken')).toBeNull();
});

test('a form below another keeps out of its refusals', () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  event.mockClear();
  const { store } = renderBox({ formSubmitUrl: 'POST-users', shouldSendAmplitudeJoinError: true });
  mockIsFocused = false;
  act(() => void store.dispatch(updateUI({ formSubmitUrl: 'POST-oauth/token' })));
  act(() => void store.dispatch(updateRequests('oauth/token', 'POST', refused('Wrong password'))));
  expect(screen.queryByText('Wrong password')).toBeNull();
  expect(event).not.toHaveBeenCalled();
});
