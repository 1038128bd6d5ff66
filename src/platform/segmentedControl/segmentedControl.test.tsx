import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { SegmentedControl } from '.';

function Control() {
  const [index, setIndex] = useState(2);
  return <SegmentedControl segments={['Yes', 'No', 'Unsure']} selectedIndex={index} onChange={setIndex} />;
}

test('is one stop of the tab key, and the arrow keys choose', async () => {
  render(<Control />);
  const getChosen = () => screen.getByRole('radio', { checked: true });
  await userEvent.tab();
  expect(document.activeElement).toBe(getChosen());
  for (const [key, chosen] of [
    ['{ArrowRight}', 'Yes'],
    ['{ArrowLeft}', 'Unsure'],
    ['{ArrowUp}', 'No'],
  ]) {
    await userEvent.keyboard(key);
    expect(getChosen().textContent).toBe(chosen);
    expect(document.activeElement).toBe(getChosen());
  }
  await userEvent.tab();
  expect(document.activeElement).toBe(document.body);
});
