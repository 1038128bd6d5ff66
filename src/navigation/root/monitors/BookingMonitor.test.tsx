import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { connectFakeApi } from '@/actions/testing/createTestStore';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { writeBookings } from '@/screens/reservation/payment/bookings';
import { firstDrawing } from '@/utils/firstDrawing';
import { BookingMonitor } from './BookingMonitor';

afterEach(() => jest.useRealTimers());

test('a stay that was paid but not booked while the app is open is tried again, less and less often', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  const saved = new Map<string, string>();
  jest.spyOn(keyValueStorage, 'getItem').mockImplementation(async (key) => saved.get(key) ?? null);
  jest.spyOn(keyValueStorage, 'setItem').mockImplementation(async (key, value) => void saved.set(key, value));
  const { api, store } = connectFakeApi();
  render(
    <Provider store={store}>
      <BookingMonitor />
    </Provider>,
  );
  firstDrawing.resolve();
  const passMinutes = async (minutes: number) => {
    for (let halves = 2 * minutes; halves > 0; halves--) {
      await jest.advanceTimersByTimeAsync(30_000);
      api.nextStatus = 503;
      await api.answerAll();
    }
    return api.requests.splice(0).filter((request) => request === 'POST reservation-requests').length;
  };
  expect(await passMinutes(20)).toBe(0);
  await writeBookings('1', [{ id: '7', userId: '1', total: '130.00', startedAt: 1, state: 'paid' }]);
  expect(await passMinutes(5)).toBe(3);
  expect(await passMinutes(60)).toBeLessThan(10);
});
