import { act, render, renderHook, screen } from '@testing-library/react';
import { Component, type ReactNode } from 'react';
import { useGuardedCallback, useHasChanged } from '.';

class Boundary extends Component<{ children: ReactNode }> {
  override state = { message: '' };
  static getDerivedStateFromError = ({ message }: Error) => ({ message });
  override render() {
    return this.state.message || this.props.children;
  }
}

let guarded: () => unknown;

function Caller({ callback }: { callback: () => unknown }) {
  guarded = useGuardedCallback(callback, [callback]);
  return null;
}

test.each([
  [
    'throws',
    () => {
      throw new Error('broken');
    },
  ],
  [
    'rejects',
    async () => {
      throw new Error('broken');
    },
  ],
])('a guarded callback that %s shows the error screen and gives nothing', async (_, callback) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <Boundary>
      <Caller callback={callback} />
    </Boundary>,
  );
  await act(async () => expect(await guarded()).toBeUndefined());
  expect(screen.getByText('broken')).toBeTruthy();
});

test('a change is a new value, not an equal object', () => {
  const { result, rerender } = renderHook(({ value }) => useHasChanged(value), {
    initialProps: { value: { a: 1 } as unknown },
  });
  const changes = [{ a: 1 }, { a: 2 }, null, null, 1, 2].map((value) => {
    rerender({ value });
    return result.current;
  });
  expect(changes).toEqual([false, true, true, false, true, true]);
});
