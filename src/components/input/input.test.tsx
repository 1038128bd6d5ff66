import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { renderKit } from '../testing/renderKit';
import { BaseInput, type BoxedInputProps } from '.';

function Field(props: BoxedInputProps) {
  const [value, setValue] = useState('Blue Lake');
  return <BaseInput.Boxed id="field" value={value} onChangeText={setValue} {...props} />;
}

const field = () => screen.getByTestId('field') as HTMLInputElement;

test('a text can be cleared, unless the control is turned off', () => {
  const { rerender } = renderKit(<Field label="Name" />);
  expect(screen.getByLabelText('Name')).toBe(field());
  fireEvent.click(screen.getByRole('button', { name: 'Clear text' }));
  expect(field().value).toBe('');
  rerender(<Field key="never" clearButtonMode="never" />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a password starts hidden and its eye reveals it', () => {
  renderKit(<Field secureTextEntry />);
  expect(field().type).toBe('password');
  fireEvent.click(screen.getByTestId('toggle_password'));
  expect(field().type).toBe('text');
});

test('the border shows the focus before the error', () => {
  renderKit(<Field error="No such place" />);
  const border = () =>
    getComputedStyle(field().parentElement as HTMLElement)
      .borderTopColor.match(/\d+/g)
      ?.slice(0, 3)
      .join();
  expect(border()).toBe('155,13,26');
  fireEvent.focus(field());
  expect(border()).toBe('146,11,102');
  fireEvent.blur(field());
  expect(border()).toBe('155,13,26');
});
