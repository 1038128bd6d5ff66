import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { ToastProvider, useToast } from './ToastProvider';

let toast: ReturnType<typeof useToast>;
function Reader() {
  toast = useToast();
  return null;
}

const queue = (text: string) => act(() => toast.queueToast({ renderToast: () => <Text>{text}</Text> }));
const shown = () => screen.queryAllByText(/^toast/).map((element) => element.textContent);
const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <ToastProvider>
      <Reader />
    </ToastProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test('the newest three are shown, newest on top', () => {
  for (const number of [1, 2, 3, 4]) queue(`toast ${number}`);
  expect(shown()).toEqual(['toast 4', 'toast 3', 'toast 2']);
});

test('each fades after its own five seconds, whatever happens to the others', () => {
  queue('toast 1');
  pass(2000);
  queue('toast 2');
  pass(1000);
  act(() => void fireEvent.click(screen.getByText('toast 1')));
  expect(shown()).toEqual(['toast 2']);
  pass(3900);
  expect(shown()).toEqual(['toast 2']);
  pass(600);
  expect(shown()).toEqual([]);
});

test('one queued right after clearing stays', () => {
  queue('toast 1');
  act(() => {
    toast.clearToast();
    toast.queueToast({ renderToast: () => <Text>toast 2</Text> });
  });
  expect(shown()).toEqual(['toast 2']);
});
