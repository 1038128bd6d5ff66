import { act, render, screen } from '@testing-library/react';
import { useContext } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createTestStore } from '@/actions/testing/createTestStore';
import { slicesReducer } from '@/store/slicesReducer';
import { Form } from './Form';
import { FormContext } from './FormContext';
import type { FormFieldConfig } from './FormFieldConfig';
import { FormFieldContext } from './FormFieldContext';
import { FormGroup, type FormGroupProps } from './FormGroup';
import { getRatingText } from './RatingValue';
import type { FormContextValue, FormValues } from './types';

let form: FormContextValue;
function Spy() {
  form = useContext(FormContext) as FormContextValue;
  return null;
}

interface Options extends Partial<FormGroupProps> {
  initialValues?: FormValues;
  isSignedOut?: boolean;
}

const frame = { x: 0, y: 0, width: 375, height: 667 };
const insets = { top: 0, bottom: 0, left: 0, right: 0 };

const signedOut = slicesReducer(undefined, { type: 'START' });

const renderGroup = (children: FormFieldConfig[], { initialValues, isSignedOut, ...props }: Options = {}) =>
  render(
    <Provider store={createTestStore(isSignedOut ? signedOut : undefined)}>
      <Form initialValues={initialValues}>
        <Spy />
        <FormFieldContext value={({ type, name }) => type === 'own' && <i>own {name}</i>}>
          <SafeAreaProvider initialMetrics={{ frame, insets }}>
            <FormGroup
              field={{ name: 'root', type: 'group', label: 'Root', children }}
              depth={0}
              {...props}
            />
          </SafeAreaProvider>
        </FormFieldContext>
      </Form>
    </Provider>,
  );

const message = (name: string, more: Partial<FormFieldConfig> = {}): FormFieldConfig => ({
  name,
  type: 'message',
  description: name,
  ...more,
});

test('a field shows while its rule holds, or is dimmed while it does not', () => {
  const dependsOn = { free: { inclusion: { within: [false] } } };
  renderGroup(
    [
      message('hidden', { dependsOn, default: 'late' }),
      message('dimmed', { dependsOn, lowOpacityDependsOn: true }),
    ],
    { initialValues: { free: true } },
  );
  const isDimmed = () => screen.getByText('dimmed').closest('[aria-disabled="true"]') !== null;
  expect([screen.queryByText('hidden'), isDimmed(), form.values.hidden]).toEqual([null, true, undefined]);
  act(() => form.setValue('free', false));
  expect(screen.getByText('hidden')).toBeTruthy();
  expect([isDimmed(), form.values.hidden]).toEqual([false, 'late']);
});

test('a dimmed slider writes its first value once its rule holds', () => {
  const dependsOn = { limited: { presence: true, inclusion: { within: [true] } } };
  const age = {
    type: 'slider',
    min: 0,
    max: 99,
    step: 1,
    initValue: 55,
    lowOpacityDependsOn: true,
    dependsOn,
  };
  renderGroup([{ ...age, name: 'age' }]);
  expect(form.hasChanged).toBe(false);
  act(() => form.setValue('limited', true));
  expect(form.values.age).toBe(55);
});

test.each([
  [true, ['anonymous', 'standardUser'], true],
  [true, ['orvoUser'], false],
  [false, ['orvoUser'], true],
  [false, ['anonymous', 'standardUser'], false],
  [false, ['standardUser'], false],
  [false, [], true],
] as const)('signed out: %s, for %j: shown %s', (isSignedOut, audience, isShown) => {
  const group = { name: 'g', type: 'group', label: 'Only here', audienceFiltering: [...audience] };
  renderGroup([{ ...group, children: [message('member')] }], { isSignedOut });
  expect(screen.queryAllByText(/ONLY HERE|member/)).toHaveLength(isShown ? 2 : 0);
});

test('defaults fill only what is absent, also under a field drawn by the screen', () => {
  renderGroup(
    [
      { name: 'a', type: 'own', default: 0 },
      { name: 'b', type: 'unknown', default: false },
      { name: 'c', type: 'select', default: 1 },
    ],
    { initialValues: { c: null } },
  );
  expect(screen.getByText('own a')).toBeTruthy();
  expect(form.values).toEqual({ a: 0, b: false, c: null });
});

test('a step of a wizard shows its titles as written', () => {
  const children = [{ name: 'g', type: 'group', label: 'Inner', children: [] }];
  const { unmount } = renderGroup(children, { currentStep: 1 });
  expect([screen.queryByText('Root'), screen.queryByText('Inner')]).not.toContain(null);
  unmount();
  renderGroup(children, { currentStep: 1, hideTitle: true });
  expect([screen.queryByText('Root'), screen.queryByText('Inner') === null]).toEqual([null, false]);
});

test.each([
  [undefined, '(ANY RATING)'],
  ['any', '(ANY RATING)'],
  ['4', '(4 STAR)'],
  ['0', '(0)'],
  ['none', '(NONE)'],
])('rating %s', (rating, text) => expect(getRatingText(rating)).toBe(text));
