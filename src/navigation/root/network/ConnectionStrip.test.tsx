import { act, screen } from '@testing-library/react';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { ConnectionStrip } from './ConnectionStrip';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a lost connection shows within seconds and goes when it is back; a short gap is passed over', () => {
  const { store } = renderKit(<ConnectionStrip />);
  const shown = () => screen.queryAllByText("You're Offline").length;
  const go = (isReachable: boolean, forMs: number) => {
    act(() => setReachable(store, isReachable));
    act(() => void jest.advanceTimersByTime(forMs));
  };
  go(true, 3000);
  go(false, 500);
  go(true, 3000);
  expect(shown()).toBe(0);
  go(false, 2000);
  expect(shown()).toBe(1);
  go(true, 0);
  expect(shown()).toBe(0);
});
