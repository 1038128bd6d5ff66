import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { store } from '@/store/store';
import { Prompt } from './Prompt';
import { dismissPrompt, type PromptConfig, selectPromptConfig, showPrompt } from './promptSlice';

const show = (config: PromptConfig) => act(() => void store.dispatch(showPrompt(config)));
const isOpen = () => selectPromptConfig(store.getState()) !== null;
let now = 0;
jest.spyOn(performance, 'now').mockImplementation(() => now);

function press(text: string) {
  // A second press of the same control counts only after a pause.
  now += 1000;
  act(() => void fireEvent.click(screen.getByText(text)));
}

beforeEach(() => {
  store.dispatch(dismissPrompt());
  render(
    <Provider store={store}>
      <Prompt />
    </Provider>,
  );
});

test('a button closes the prompt, then acts, so that its action can open the next one', () => {
  const event = jest.spyOn(AnalyticsService, 'event');
  const stay = jest.fn();
  const next = { title: 'Gone', rightButtonConfig: { label: 'OK' } };
  show({
    title: 'Delete?',
    leftButtonConfig: { label: 'Stay', action: stay },
    rightButtonConfig: { label: 'Yes, Delete', action: () => store.dispatch(showPrompt(next)) },
  });
  press('Yes, Delete');
  expect(event).toHaveBeenCalledWith('prompt_yes_delete_click', expect.anything());
  expect(screen.queryByText('Delete?')).toBeNull();
  expect(screen.getByText('Gone')).toBeTruthy();
  press('OK');
  expect(isOpen()).toBe(false);
  expect(stay).not.toHaveBeenCalled();
});

test('a new prompt replaces the one shown', () => {
  show({ title: 'First', rightButtonConfig: { label: 'A' } });
  show({ customJsx: <Text>Second</Text>, rightButtonConfig: { label: 'B', primaryButton: true } });
  expect(screen.queryByText('First')).toBeNull();
  press('Second');
  expect(isOpen()).toBe(true);
  press('B');
  expect(isOpen()).toBe(false);
});

test('a tap beside the buttons closes it only when that is allowed', () => {
  const config = { description: 'Text', rightButtonConfig: { label: 'OK' } };
  show(config);
  press('Text');
  expect(isOpen()).toBe(true);
  show({ ...config, overlayPressDismisses: true });
  press('Text');
  expect(isOpen()).toBe(false);
});

test('the keyboard stays in the prompt, Escape answers it, and the focus returns', () => {
  const field = document.body.appendChild(document.createElement('input'));
  field.focus();
  const stay = jest.fn();
  show({ leftButtonConfig: { label: 'Stay', action: stay }, rightButtonConfig: { label: 'Leave' } });
  const focusAfter = (key: string, shiftKey = false) => {
    act(() => void fireEvent.keyDown(document.body, { key, shiftKey }));
    return document.activeElement?.textContent;
  };
  expect([focusAfter('Tab'), focusAfter('Tab'), focusAfter('Tab'), focusAfter('Tab', true)]).toEqual([
    'Stay',
    'Leave',
    'Stay',
    'Leave',
  ]);
  focusAfter('Escape');
  expect([isOpen(), stay.mock.calls.length, document.activeElement]).toEqual([false, 1, field]);
});
