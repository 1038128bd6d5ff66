import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { renderFields } from '../testing/renderFields';

const price = {
  name: 'low',
  highName: 'high',
  type: 'rangedSlider',
  label: 'Lowest',
  highLabel: 'Highest',
  min: 0,
  max: 120,
  step: 1,
  initValue: 8,
  initHighValue: 50,
  prefix: '$',
  inactiveName: 'free',
};
const age = { name: 'age', type: 'slider', label: 'year', min: 0, max: 65, step: 5, initValue: 55 };

async function press(thumb: string, keys: string) {
  act(() => screen.getByRole('slider', { name: thumb }).focus());
  await userEvent.keyboard(keys);
}

test.each([
  [{}, 55],
  [{ age: 0 }, 55],
  [{ age: 20 }, 20],
])('an age slider on %j starts at %i', (values, expected) => {
  const { form } = renderFields([age], values);
  expect(form.values.age).toBe(expected);
});

test('a dimmed slider writes nothing until its rule holds', async () => {
  const dependsOn = { limited: { presence: true, inclusion: { within: [true] } } };
  const { form, setValues } = renderFields([{ ...age, dependsOn, lowOpacityDependsOn: true }]);
  await press('year', '{ArrowRight}');
  expect(form.values).toEqual({});
  setValues({ limited: true });
  expect(form.values.age).toBe(55);
  await press('year', '{ArrowRight}{ArrowUp}{ArrowRight}');
  expect(form.values.age).toBe(65);
  expect(screen.getByRole('slider').getAttribute('aria-valuetext')).toBe('65 years');
});

test('a range keeps its order, and comes back when it is switched on again', async () => {
  const { form, setValues } = renderFields([price], { low: 0 });
  expect(form.values).toEqual({ low: 8, high: 50 });
  await press('Highest', '{Home}');
  await press('Lowest', '{ArrowRight}{ArrowLeft}');
  expect(form.values).toEqual({ low: 7, high: 8 });
  setValues({ free: true, low: 0, high: 0 });
  expect(form.values).toMatchObject({ low: 0, high: 0 });
  setValues({ free: false });
  expect(form.values).toMatchObject({ low: 7, high: 8 });
  expect(screen.getAllByText('$7')).toHaveLength(2);
});
