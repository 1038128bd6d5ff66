/*
 * Exercises Form through its rendered fields and through its context value. Each test mounts a
 * form with renderForm, which adds a Save button and a Spy that copies the latest context into the
 * shared variable form. Tests then either type and click as a user would, or call the form's
 * methods directly inside act, so that React has applied the update before the next expectation.
 * The draw counts and the captured values live at module level and carry over from one test to the
 * next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ReactNode, useContext } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '@/actions/testing/createTestStore';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { Form } from './Form';
import { FormButton } from './FormButton';
import { FormContext } from './FormContext';
import type { FormProps } from './FormProps';
import type { FormContextValue, FormValues } from './types';
import { useForm } from './useForm';
import type { Constraints } from './validation/types';

/**
 * Grows for the whole run without a reset, so a test has to compare with a count taken earlier
 * instead of with zero.
 */
const draws: Record<string, number> = {};

function Field({ id }: { id: string }) {
  draws[id] = (draws[id] ?? 0) + 1;
  const { value, setValue, error, register } = useForm<string>(id);
  return (
    <>
      <input
        aria-label={id}
        value={value ?? ''}
        onChange={(event) => setValue(event.target.value)}
        ref={register}
      />
      <p data-testid={`${id} errors`}>{error?.join(', ')}</p>
    </>
  );
}

/**
 * Assigned again whenever Spy draws. Read it afresh after each act, since a value kept from before
 * still holds the old values and errors.
 */
let form: FormContextValue;
function Spy() {
  form = useContext(FormContext) as FormContextValue;
  return null;
}

/**
 * The props given to redraw are spread over the first ones, so an explicit undefined there removes
 * a prop. The store stays the same across redraws.
 */
function renderForm(props: FormProps, children: ReactNode) {
  const store = createTestStore();
  const draw = (more: FormProps = {}) => (
    <Provider store={store}>
      <Form {...props} {...more}>
        {children}
        <Spy />
        <FormButton label="Save" id="save" />
      </Form>
    </Provider>
  );
  const { rerender } = render(draw());
  return { store, redraw: (more: FormProps) => rerender(draw(more)) };
}

/**
 * Adds to the text already in the input and returns a promise, which must be awaited before
 * anything is checked.
 */
const type = (id: string, text: string) => userEvent.type(screen.getByLabelText(id), text);
const submit = () => fireEvent.click(screen.getByText('Save'));
const errorsOf = (id: string) => screen.getByTestId(`${id} errors`).textContent;

const passwordRules: Constraints = {
  password: { length: { minimum: 3, message: 'is short' } },
  again: { equality: { attribute: 'password', message: 'must match' } },
};

test('typing into one of 60 fields draws that field only', async () => {
  const ids = Array.from({ length: 60 }, (_, index) => `field${index}`);
  renderForm(
    {},
    ids.map((id) => <Field key={id} id={id} />),
  );
  // A copy, because draws is changed in place and would otherwise be compared with itself.
  const before = { ...draws };
  await type('field7', 'abc');
  expect(ids.filter((id) => draws[id] !== before[id])).toEqual(['field7']);
  // Three keystrokes, one draw each.
  expect(draws.field7 - before.field7).toBe(3);
  expect(form.values).toEqual({ field7: 'abc' });
});

// In the first case the changeset starts with id and type, and typing adds name, so the untouched
// x is left out. In the second there is no id, so x is sent along with the edited name.
test.each([
  [
    { id: 12, type: 'campgrounds', name: 'A', x: 1 },
    { id: 12, type: 'campgrounds', name: 'AB' },
  ],
  [
    { name: 'A', x: 1 },
    { name: 'AB', x: 1 },
  ],
])('submits what was edited of a record with an id, else everything', async (initialValues, submitted) => {
  const onSubmit = jest.fn();
  renderForm({ initialValues, onSubmit }, <Field id="name" />);
  await type('name', 'B');
  submit();
  // Comparing the whole list of calls also proves that there was a single call with a single
  // argument.
  expect(onSubmit.mock.calls).toEqual([[submitted]]);
});

test('messages come with a submit and go while typing', async () => {
  const onSubmit = jest.fn();
  renderForm(
    { validations: passwordRules, onSubmit },
    <>
      <Field id="password" />
      <Field id="again" />
    </>,
  );
  await type('password', 'a');
  await type('again', 'b');
  // Both values already break their rules, but no submit has been tried yet.
  expect(errorsOf('password')).toBe('');
  submit();
  expect([errorsOf('password'), errorsOf('again')]).toEqual(['Password is short', 'Again must match']);
  // The password is now "ab", two characters where three are needed, so the message stays until
  // the third is typed.
  await type('password', 'b');
  expect(errorsOf('password')).toBe('Password is short');
  await type('password', 'c');
  expect(errorsOf('password')).toBe('');
  // Compared with nothing while it is checked alone.
  await userEvent.clear(screen.getByLabelText('again'));
  await type('again', 'abc');
  expect(errorsOf('again')).toBe('Again must match');
  expect(onSubmit).not.toHaveBeenCalled();
  // A submit checks the fields together, so "abc" is compared with the real password and passes.
  act(() => form.onSubmit());
  expect(onSubmit).toHaveBeenCalledWith({ password: 'abc', again: 'abc' });
  expect(errorsOf('again')).toBe('');
});

test('only the flag true skips the checks, and only with someone to hand over to', () => {
  const onSubmit = jest.fn();
  const { redraw } = renderForm({ validations: { name: { presence: true } }, onSubmit }, <Field id="name" />);
  // A truthy value other than true still runs the checks, and the empty name stops the submit.
  act(() => form.onSubmit('save'));
  expect(onSubmit).not.toHaveBeenCalled();
  act(() => form.onSubmit(true));
  expect(onSubmit).toHaveBeenCalledWith({});
  // Nothing is submitted here: the changed constraints alone make the form check again, because it
  // is already marked dirty.
  redraw({ onSubmit: undefined, validations: { name: { presence: { message: 'is new' } } } });
  expect(errorsOf('name')).toBe('Name is new');
});

test('a failed submit can show a prompt instead', async () => {
  const watchValidationErrorsOnSubmit = jest.fn();
  const { store } = renderForm(
    { validations: { name: { presence: true } }, showErrorsAsPrompt: true, watchValidationErrorsOnSubmit },
    <Field id="name" />,
  );
  // The messages go to the prompt in the redux store and to the watcher, and the field itself
  // stays without one.
  submit();
  expect(selectPromptConfig(store.getState())).toEqual({
    title: 'Conflicting Options',
    description: "Name can't be blank",
    rightButtonConfig: { label: 'Got It' },
  });
  expect(errorsOf('name')).toBe('');
  expect(watchValidationErrorsOnSubmit).toHaveBeenCalledWith({ name: ["Name can't be blank"] });
});

test('a part can be checked; what is not listed counts as empty', () => {
  const validations = { name: { presence: true }, 'place.city': { presence: true } };
  renderForm({ validations, initialValues: { name: 'A', place: { city: 'B' } } }, <Field id="place.city" />);
  expect(form.validate()).toBeUndefined();
  // Only name is passed on to the check, so the city's presence rule fails although the form holds
  // "B".
  act(() => void form.validate(['name']));
  expect(errorsOf('place.city')).toBe("Place city can't be blank");
  act(() => form.setValue('place.city', 'C'));
  expect(errorsOf('place.city')).toBe('');
  // The name was not edited and is therefore absent. Note that toEqual treats an undefined
  // property like a missing one, so id and type may be either.
  expect(form.changeSet).toEqual({ id: undefined, type: undefined, place: { city: 'C' } });
});

test('a watcher can derive other values, and writes are told of beforehand', () => {
  const onValuesChange = jest.fn();
  // Writing low as 5 over a high of 2 raises high to 5. The watcher then runs again, finds 5 > 5
  // false and stops; without such a condition it would keep triggering itself.
  const watchValues: FormProps['watchValues'] = (setValue, { low, high }) => {
    if (low > high) setValue('high', low);
  };
  renderForm({ initialValues: { low: 1, high: 2 }, watchValues, onValuesChange }, null);
  act(() => form.setValues({ low: 5, note: 'x' }));
  expect(form.values).toEqual({ low: 5, high: 5, note: 'x' });
  const told = onValuesChange.mock.calls.map(([changed, { low }]: [FormValues, FormValues]) => [
    changed,
    low,
  ]);
  // The second argument shows the state before the write: low is undefined at first, although its
  // initial value is 1, and 5 by the time high is derived.
  expect(told).toEqual([
    [{ low: 5, note: 'x' }, undefined],
    [{ high: 5 }, 5],
  ]);
});

test('fields hand over focus, and the first measurable failing one is scrolled to', () => {
  const scrollTo = jest.fn();
  // Reports a position of x 0 and y 300, which the form turns into a scroll to 250, leaving 50
  // above the field.
  const element = {
    measureLayout: (_view: unknown, onSuccess: (...box: number[]) => void) => onSuccess(0, 300),
  };
  const unmeasurable = { measureLayout: (_view: unknown, _done: unknown, onFail: () => void) => onFail() };
  renderForm(
    {
      validations: { a: { presence: true }, b: { presence: true }, c: { presence: true } },
      scrollViewRef: { current: { scrollTo } } as never,
      containerViewRef: { current: {} } as never,
    },
    null,
  );
  const navigate = jest.fn();
  const focus = jest.fn();
  // All three fields fail, but a is not registered and b cannot be measured, so c is the one
  // scrolled to.
  form.register('b', { focus, ...unmeasurable } as never);
  form.register('c', { navigate, element } as never);
  form.next('b');
  form.next('c');
  // An unknown id must be ignored without throwing.
  form.next('nowhere');
  expect([focus.mock.calls.length, navigate.mock.calls.length]).toEqual([1, 1]);
  act(() => form.onSubmit());
  expect(scrollTo).toHaveBeenCalledWith({ x: 0, y: 250 });
});

let email: ReturnType<typeof useForm>;
function Email() {
  email = useForm('email');
  // An output element has the implicit role "status", by which the test finds it.
  return <output>{JSON.stringify(email.values)}</output>;
}

test('an e-mail is stored without the spaces around it', () => {
  renderForm({}, <Email />);
  act(() => email.setValue(' a@b.co '));
  // Written through the form to another field, so its spaces are kept.
  act(() => form.setValue('name', ' A '));
  // Who reads all values is drawn again with all of them.
  expect(screen.getByRole('status').textContent).toBe('{"email":"a@b.co","name":" A "}');
});

test('a form under way is not sent a second time', async () => {
  // Replaced by the promise's resolve function once onSubmit runs, which lets the test decide when
  // the submit ends.
  let answer: (value?: unknown) => void = () => undefined;
  const onSubmit = jest.fn(() => new Promise((resolve) => (answer = resolve)));
  renderForm({ onSubmit }, <Field id="name" />);
  submit();
  // Even the flag that skips the checks does not get past a submit still waiting for its answer.
  act(() => form.onSubmit(true));
  expect(onSubmit).toHaveBeenCalledTimes(1);
  // The async act lets the promise's follow-up work finish, after which the form accepts a submit
  // again.
  await act(async () => answer());
  act(() => form.onSubmit());
  expect(onSubmit).toHaveBeenCalledTimes(2);
});
