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
