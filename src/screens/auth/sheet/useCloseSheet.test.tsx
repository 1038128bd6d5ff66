import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { AppBottomSheetModalContext } from '../AppBottomSheetModalContext';
import { useCloseSheet } from './useCloseSheet';

test('closing dismisses the sheet and then opens the search', () => {
  jest.useFakeTimers();
  const [dismiss, navigate] = [jest.fn(), jest.fn()];
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppBottomSheetModalContext value={{ authModalActions: { dismiss, present: jest.fn() } }}>
      {children}
    </AppBottomSheetModalContext>
  );
  const { result } = renderHook(() => useCloseSheet({ current: { navigate } } as never), { wrapper });
  result.current();
  expect(dismiss).toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
  act(() => void jest.runAllTimers());
  expect(navigate).toHaveBeenCalledWith('Search');
  jest.useRealTimers();
});
