import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { TextInput, View } from 'react-native';
import { useSheetFocus } from './useSheetFocus';

function OpenSheet({ name, close }: { name: string; close(): void }) {
  const { ref } = useSheetFocus(true, close);
  return (
    <View ref={ref as never}>
      <TextInput aria-label={name} />
    </View>
  );
}

test('Escape in a text field closes the upper of two sheets', () => {
  const [closeLower, closeUpper] = [jest.fn(), jest.fn()];
  const lower = <OpenSheet key="lower" name="lower" close={closeLower} />;
  const { rerender } = render([lower, <OpenSheet key="upper" name="upper" close={closeUpper} />]);
  fireEvent.keyDown(screen.getByLabelText('upper'), { key: 'Escape' });
  expect([closeLower, closeUpper].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  rerender([lower]);
  fireEvent.keyDown(screen.getByLabelText('lower'), { key: 'Escape' });
  expect([closeLower, closeUpper].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('Escape on a screen that covers the sheet’s own leaves the sheet open', () => {
  const close = jest.fn();
  const ownScreen = { isFocused: () => false };
  render(
    <NavigationContext value={ownScreen as never}>
      <OpenSheet name="covered" close={close} />
    </NavigationContext>,
  );
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(close).not.toHaveBeenCalled();
});
