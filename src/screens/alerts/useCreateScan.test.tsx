import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { connectFakeApi, session, type TestStore } from '@/actions/testing/createTestStore';
import { NavigationService } from '@/navigation/NavigationService';
import { setSession } from '@/store/session/sessionSlice';
import { useCreateScan } from './useCreateScan';

const renderCreateScan = (store: TestStore, inAlertsStack?: boolean) =>
  renderHook(() => useCreateScan(inAlertsStack), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  }).result;

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('who is signed out signs in first, and finds the alert begun for the same place and dates', async () => {
  jest.useFakeTimers();
  const { api, store } = connectFakeApi();
  api.resources.set('1', { id: '1', path: 'users', attributes: { remainingOrvoScans: 2 } });
  store.dispatch(setSession(null));
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  jest.spyOn(NavigationService, 'dispatch').mockImplementation();
  const result = renderCreateScan(store);
  const start = {
    stepIndex: 1,
    prefilledCampground: { id: '7' },
    prefilledValues: { selectedDates: { startDate: '2025-06-01', endDate: '2025-06-03' } },
  };

  result.current({ createQuarvelAlertParamsOverride: start });
  await act(() => jest.advanceTimersByTime(300));
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['AuthActions']);
  expect(api.requests).toEqual([]);

  act(() => {
    store.dispatch(setSession(session));
  });
  await act(async () => {
    jest.advanceTimersByTime(10);
    await api.answerAll();
  });
  expect(navigate).toHaveBeenLastCalledWith(
    'NativeStack',
    expect.objectContaining({ screen: 'QuarvelAlerts' }),
  );
  expect(JSON.stringify(navigate.mock.lastCall)).toContain(JSON.stringify(start).slice(1, -1));
});

test.each([
  ['the wizard', 1, true, ['CreateQuarvelAlert', { screen: 'QuarvelAlertsWizard' }]],
  ['the list, without an alert left,', 0, false, ['Root', { screen: 'Alerts' }]],
])(
  'two quick presses ask once, and open %s once',
  async (_, remainingOrvoScans, inAlertsStack, [name, params]) => {
    const { api, store } = connectFakeApi();
    api.resources.set('1', { id: '1', path: 'users', attributes: { remainingOrvoScans } });
    const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
    const result = renderCreateScan(store, inAlertsStack);
    const user = { id: '1', type: 'users' } as never;
    result.current({ user });
    result.current({ user });
    await act(() => api.answerAll());
    expect(api.requests.filter((request) => request.includes('fields'))).toHaveLength(1);
    expect(navigate.mock.calls).toEqual([[name, expect.objectContaining(params as object)]]);
  },
);

test('who has gone on to another screen stays there', async () => {
  const { api, store } = connectFakeApi();
  api.resources.set('1', { id: '1', path: 'users', attributes: { remainingOrvoScans: 2 } });
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const getCurrentRoute = jest.spyOn(NavigationService, 'getCurrentRoute');
  getCurrentRoute.mockReturnValue({ key: 'place-1', name: 'CampgroundDetails' });
  renderCreateScan(store).current({ user: { id: '1', type: 'users' } as never });
  getCurrentRoute.mockReturnValue({ key: 'trips-1', name: 'TripsTab' });
  await act(() => api.answerAll());
  expect(api.requests).toHaveLength(1);
  expect(navigate).not.toHaveBeenCalled();
});
