import { renderHook } from '@testing-library/react';
import { AppState, type AppStateStatus } from 'react-native';
import { useAppStateCallbacks } from './useAppStateCallbacks';

test('only leaving and entering the active state counts', () => {
  let change: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove: () => undefined } as never;
  });
  const seen: string[] = [];
  renderHook(() =>
    useAppStateCallbacks({
      onForeground: () => seen.push('foreground'),
      onBackground: () => seen.push('background'),
    }),
  );
  for (const state of ['active', 'inactive', 'background', 'inactive', 'active'] as const) change(state);
  expect(seen).toEqual(['background', 'foreground']);
});
