import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ReactNode, useContext } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '@/actions/testing/createTestStore';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateModelsById } from '@/store/models/modelActions';
import { selectDisplayedModels } from '@/store/models/modelsSelectors';
import type { RootState } from '@/store/types';
import { Form } from '../Form';
import { FormContext } from '../FormContext';
import type { FormContextValue, FormValues } from '../types';
import { Checkbox } from './Checkbox';
import { FormBoxedMultiSelect } from './FormBoxedMultiSelect';
import { FormInput } from './FormInput';
import { FormInputPrice } from './FormInputPrice';
import { FormMaskedPhoneInput } from './FormMaskedInput';
import { FormMultiSelect } from './FormMultiSelect';
import { FormRadioButtonGroup } from './FormRadioButtonGroup';
import { FormSwitch } from './FormSwitch';
import { Stepper } from './Stepper';

let form: FormContextValue;
function Spy() {
  form = useContext(FormContext) as FormContextValue;
  return null;
}

const events: unknown[] = [];
beforeEach(() => {
  events.length = 0;
  jest.spyOn(AnalyticsService, 'event').mockImplementation((name) => void events.push(name));
});

const renderField = (field: ReactNode, initialValues: FormValues = {}, onSubmit?: () => void) =>
  render(
    <Provider store={createTestStore()}>
      <Form initialValues={initialValues} onSubmit={onSubmit}>
        {field}
        <Spy />
      </Form>
    </Provider>,
  );

const user = userEvent.setup();
const field = (id: string) => screen.getByTestId(id) as HTMLInputElement;

/** A touch repeated at once counts as one. */
function press(id: string) {
  const now = performance.now() + 1000 * ++presses;
  jest.spyOn(performance, 'now').mockReturnValue(now);
  fireEvent.click(screen.getByTestId(id));
}
let presses = 0;
afterEach(() => jest.restoreAllMocks());

test.each([
  ['letters', undefined, 'abc', '$ ', '', ''],
  ['a whole number', undefined, '7', '$ 7', '$ 7.00', '7.00'],
  ['more decimals than a price has', undefined, '12.345', '$ 12.34', '$ 12.34', '12.34'],
  ['nothing to a stored zero', 0, '', '$ 0', '$ 0.00', '0.00'],
  ['nothing', undefined, '', '$ ', '', undefined],
])('a price field, typed %s', async (_, stored, typed, shown, shownLater, value) => {
  renderField(<FormInputPrice id="price" />, { price: stored });
  await user.click(field('price'));
  if (typed) await user.keyboard(typed);
  expect(field('price').value).toBe(shown);
  await user.tab();
  expect([field('price').value, form.values.price]).toEqual([shownLater, value]);
});

test('a phone field shows the mask and stores the digits', async () => {
  renderField(<FormMaskedPhoneInput id="phone" label="Phone" />, { phone: '5125550' });
  expect(field('phone').value).toBe('(512) 555-0');
  await user.type(field('phone'), 'x1009');
  expect([field('phone').value, form.values.phone]).toEqual(['(512) 555-0100', '5125550100']);
});

test('a phone number with its country code keeps all of its own digits', async () => {
  renderField(<FormMaskedPhoneInput id="phone" label="Phone" />);
  await user.click(field('phone'));
  await user.paste('+1 (512) 555-0100');
  expect([field('phone').value, form.values.phone]).toEqual(['(512) 555-0100', '5125550100']);
  await user.clear(field('phone'));
  await user.type(field('phone'), '15125550100');
  expect(form.values.phone).toBe('5125550100');
});

test.each([
  ['+1 512 555 0100', '(512) 555-0100'],
  ['+44 20 7946 0958', '+44 20 7946 0958'],
  ['at the gate', 'at the gate'],
])('a stored phone number "%s" shows as "%s"', (phone, shown) => {
  renderField(<FormMaskedPhoneInput id="phone" label="Phone" />, { phone });
  expect(field('phone').value).toBe(shown);
});

test.each([
  ['a correction', 2, 4, '34', '(534) 555-0100', 4],
  ['more digits than fit', 0, 0, '78', '(785) 125-5501', 3],
  ['letters', 7, 7, 'ab', '(512) 555-0100', 7],
  ['a deletion', 6, 7, '{Backspace}', '(512) 550-100', 6],
  ['a deletion across the frame', 6, 6, '{Backspace}{Backspace}{Backspace}', '(515) 550-100', 3],
])('%s within a phone number stays where it was typed', async (_, start, end, keys, shown, caret) => {
  renderField(<FormMaskedPhoneInput id="phone" label="Phone" />, { phone: '5125550100' });
  await user.type(field('phone'), keys, { initialSelectionStart: start, initialSelectionEnd: end });
  expect([field('phone').value, field('phone').selectionStart]).toEqual([shown, caret]);
});

test('the return key moves on to the next field, and submits in the last one', async () => {
  const onSubmit = jest.fn();
  renderField(
    <>
      <FormInput id="first" nextInput="last" returnKeyShouldSubmit />
      <FormInput id="last" returnKeyShouldSubmit />
    </>,
    { first: 0 },
    onSubmit,
  );
  expect(field('first').value).toBe('');
  await user.type(field('first'), '{Enter}');
  expect([document.activeElement, onSubmit.mock.calls.length]).toEqual([field('last'), 0]);
  await user.keyboard(' x {Enter}');
  expect(onSubmit.mock.calls).toEqual([[{ first: 0, last: ' x ' }]]);
});

test('a switch follows its form value and flips by the keyboard', async () => {
  renderField(<FormSwitch id="on" label="Notify me" />);
  await user.tab();
  await user.keyboard(' ');
  expect(screen.getByRole('switch', { name: 'Notify me', checked: true })).toBe(document.activeElement);
  await user.keyboard('{Enter}');
  expect(form.values.on).toBe(false);
});

test('a disabled checkbox neither changes nor reports', () => {
  const setValue = jest.fn();
  renderField(<Checkbox id="terms" disabled setValue={setValue} />);
  press('checkbox_terms');
  expect([setValue.mock.calls, events]).toEqual([[], []]);
});

const roads = [{ name: 'toll', label: 'Toll' }, { name: 'avoidToll', label: 'No toll' }, { name: 'ferry' }];
const getChecked = () => screen.getAllByRole('checkbox').map((box) => box.getAttribute('aria-checked'));

test('a multi-select keeps names in the order of choice; three states when asked for', () => {
  const { unmount } = renderField(<FormMultiSelect id="roads" options={roads} />);
  const steps = ['toll', 'ferry', 'toll', 'ferry'].map((name) => {
    press(`checkbox_${name}`);
    return form.values.roads;
  });
  expect(steps).toEqual(['toll', 'toll,ferry', 'ferry', null]);
  expect(events).toContain('checkbox_roads_ferry_to_false_click');
  unmount();

  renderField(<FormMultiSelect id="roads" options={roads} isTernaryControl />, { roads: 'avoidToll' });
  const ternarySteps = [1, 2, 3].map(() => {
    press('checkbox_toll');
    return form.values.roads;
  });
  expect(ternarySteps).toEqual(['avoidToll,toll', 'avoidToll,-toll', 'avoidToll']);
});

test.each([
  ['avoidToll', ['false', 'true', 'false']],
  [
    ['toll', 3, 'ferry'],
    ['true', 'false', 'true'],
  ],
  [7, ['false', 'false', 'false']],
])('both multi-selects read %j by whole names', (stored, expected) => {
  const { unmount } = renderField(<FormMultiSelect id="roads" options={roads} />, { roads: stored });
  expect(getChecked()).toEqual(expected);
  unmount();
  renderField(<FormBoxedMultiSelect id="roads" options={roads} />, { roads: stored });
  expect(getChecked()).toEqual(expected);
});

test('a long multi-select starts collapsed', () => {
  renderField(<FormMultiSelect id="roads" options={roads} collapseAfter={2} />);
  expect(getChecked()).toHaveLength(2);
  press('expand_options');
  expect(getChecked()).toHaveLength(3);
  press('collapse_options');
  expect(getChecked()).toHaveLength(2);
});

test('a radio group takes its initial value only in place of an empty one, and compares strictly', () => {
  const options = [
    { value: '1', label: 'One' },
    { value: '2', label: 'Two' },
  ];
  renderField(
    <>
      <FormRadioButtonGroup.FlexStart id="empty" options={options} initialValue="1" />
      <FormRadioButtonGroup.SpaceBetween id="filled" options={options} initialValue="1" />
    </>,
    { empty: 0, filled: 1 },
  );
  expect(form.values).toEqual({ empty: '1', filled: 1 });
  const states = screen.getAllByRole('radio').map((radio) => radio.getAttribute('aria-checked'));
  expect(states).toEqual(['true', 'false', 'false', 'false']);
});

test('a radio group offers the complete models of the store, once there are any', () => {
  const selector = (state: RootState) => selectDisplayedModels(state).operators;
  const options = { selector, labelAccessor: 'name', valueAccessor: 'id' };
  const store = createTestStore();
  render(
    <Provider store={store}>
      <Form>
        <FormRadioButtonGroup.FlexStart
          id="operator"
          options={options}
          addedOptions={[{ value: '0', label: 'Unknown' }]}
        />
      </Form>
    </Provider>,
  );
  expect(screen.queryAllByRole('radio')).toHaveLength(0);
  const operators = { 4: { id: '4', type: 'operators', name: 'City' }, 5: { id: '5', type: 'operators' } };
  act(() => void store.dispatch(updateModelsById({ operators })));
  expect(screen.getAllByRole('radio').map((radio) => radio.textContent)).toEqual(['Unknown', 'City']);
});

test.each([
  ['from nothing', undefined, {}, 0, ['+', '+', '-'], [1, 2, 1]],
  [
    'between its bounds',
    undefined,
    { min: 1, max: 3 },
    1,
    ['+', '+', '+', '-', '-', '-'],
    [2, 3, 3, 2, 1, 1],
  ],
  ['up from a stored zero', 0, { min: 2 }, 0, ['+'], [3]],
  ['down from a stored zero', 0, { min: 2 }, 0, ['-'], [2]],
])('a stepper counts %s', (_, stored, bounds, start, buttons, counts) => {
  renderField(<Stepper id="beds" {...bounds} />, { beds: stored });
  expect(form.values.beds).toBe(start);
  const seen = buttons.map((button) => {
    press(button === '+' ? 'beds_stepper_plus' : 'beds_stepper_minus');
    return form.values.beds;
  });
  expect(seen).toEqual(counts);
});
