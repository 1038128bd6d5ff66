/*
 * Presses guarded callbacks, and renders the notice by itself, against a store that starts offline
 * and is switched with setReachable. The small components play the callers, and both hand over the
 * same mock action, so its calls tell whether the guard let a press through.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { BottomSheetProvider } from '../bottomSheet';
import '../bottomSheet/Sheet';
import { Button } from '../button';
import { renderKit, setReachable } from '../testing/renderKit';
import { OfflineNotice, useOfflineGuardedCallback } from '.';

const action = jest.fn();

function Guarded() {
  const generic = useOfflineGuardedCallback(action, {
    showGenericOfflineNotice: true,
    audience: { offlineUser: true },
  });
  const free = useOfflineGuardedCallback(action);
  return (
    <>
      <Button testID="guarded" onPress={() => generic('guarded')} />
      <Button testID="free" onPress={() => free('free')} />
    </>
  );
}

/** Keeps the callback of its first rendering, as an open sheet does. */
function Sheet() {
  const guarded = useOfflineGuardedCallback(action, { audience: { offlineUser: true } });
  // The old closure still notices a new connection, because the hook reads the store inside the
  // callback and not while rendering.
  const [first] = useState(() => guarded);
  return <Button testID="first" onPress={() => first('first')} />;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('offline, a guarded action opens the notice instead of running', async () => {
  const { store } = renderKit(
    <BottomSheetProvider>
      <Guarded />
    </BottomSheetProvider>,
  );
  const press = (testID: string) => {
    fireEvent.click(screen.getByTestId(testID));
    // The notice opens from a timer, even without a delay, so the fake clock has to move before it
    // can show.
    act(() => void jest.advanceTimersByTime(300));
  };
  press('free');
  press('guarded');
  expect(action.mock.calls).toEqual([['free']]);
  await act(async () => undefined);
  expect(screen.getByText(/Please retry to connect/)).toBeTruthy();

  act(() => setReachable(store, true));
  press('guarded');
  expect(action).toHaveBeenLastCalledWith('guarded');
});

test('what counts is the connection at the press', () => {
  // The mock is shared and still holds the calls of the test before, which would fail the first
  // check here.
  action.mockClear();
  const { store } = renderKit(<Sheet />);
  fireEvent.click(screen.getByTestId('first'));
  expect(action).not.toHaveBeenCalled();
  act(() => setReachable(store, true));
  act(() => void jest.advanceTimersByTime(300));
  fireEvent.click(screen.getByTestId('first'));
  expect(action).toHaveBeenCalledWith('first');
});

test('the notice goes when the connection is back, not while there is one', () => {
  const close = jest.fn();
  const { store } = renderKit(<OfflineNotice handleClose={close} handleRetry={close} />);
  const change = (isReachable: boolean) => act(() => setReachable(store, isReachable));
  change(true);
  expect(close).toHaveBeenCalledTimes(1);
  change(true);
  // This is a change as well, but towards offline, so the count stays at 1.
  change(false);
  expect(close).toHaveBeenCalledTimes(1);
});
