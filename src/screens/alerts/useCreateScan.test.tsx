import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { connectFakeApi, session } from '@/actions/testing/createTestStore';
import { NavigationService } from '@/navigation/NavigationService';
import { setSession } from '@/store/session/sessionSlice';
import { useCreateScan } from './useCreateScan';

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
  const { result } = renderHook(useCreateScan, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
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
