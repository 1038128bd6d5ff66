import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useContext } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '@/actions/testing/createTestStore';
import { StackTypeContext } from '@/components/hooks';
import { Form } from '../Form';
import { FormContext } from '../FormContext';
import type { FormValues } from '../types';
import { FormSelect } from './FormSelect';

const Stack = createNativeStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
const Nothing = () => null;
const onValuesChange = jest.fn();
let values: FormValues | undefined;

function Spy() {
  values = useContext(FormContext).values;
  return null;
}

const options = [
  { name: 'tx', label: 'Texas' },
  { name: '0', label: 'None' },
  { name: 'null', label: 'Unknown' },
];

const Screen = () => (
  <Form onValuesChange={onValuesChange} headerType="NONE">
    <FormSelect id="state" label="State" options={options} nextInput="start" />
    <FormSelect.Autocomplete id="start" label="Start" placeholder="Where to?" />
    <Spy />
  </Form>
);

function renderScreen(stackType: 'root' | 'native') {
  onValuesChange.mockClear();
  render(
    <Provider store={createTestStore()}>
      <StackTypeContext value={stackType}>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="Place" component={Screen} />
            {['Select', 'NativeStack', 'AutocompleteScreen'].map((name) => (
              <Stack.Screen key={name} name={name} component={Nothing} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </StackTypeContext>
    </Provider>,
  );
}

const getPlace = () => container.getRootState()?.routes[0];
const setPlaceParams = (params: object) =>
  act(() => container.dispatch({ type: 'SET_PARAMS', source: getPlace()?.key, payload: { params } }));

test.each([
  ['root', 'Select'],
  ['native', 'NativeStack'],
] as const)('in the %s stack a choice comes back once and leads on', (stack, target) => {
  renderScreen(stack);
  fireEvent.click(screen.getByRole('button', { name: 'State, Select' }));
  const opened = container.getCurrentRoute();
  expect([opened?.name, opened?.params]).toEqual([
    target,
    {
      screen: 'Select',
      params: {
        id: 'state',
        title: 'Select',
        fromKey: getPlace()?.key,
        options,
        keyAccessor: 'name',
        labelAccessor: 'label',
      },
    },
  ]);

  setPlaceParams({ result: { state: 'tx' } });
  expect(values).toEqual({ state: 'tx' });
  expect(getPlace()?.params).toEqual({ result: { state: null } });
  expect(container.getCurrentRoute()?.name).toBe('AutocompleteScreen');
  setPlaceParams({ other: 1 });
  expect(onValuesChange).toHaveBeenCalledTimes(1);
  setPlaceParams({ result: { state: 'tx' } });
  expect(onValuesChange).toHaveBeenCalledTimes(2);
});

test('the empty choices are stored as what they stand for, and a zero shows its option', () => {
  renderScreen('native');
  const stored = ['0', 'null'].map((state) => {
    setPlaceParams({ result: { state } });
    return [values?.state, screen.getByTestId('state').getAttribute('aria-label')];
  });
  expect(stored).toEqual([
    [0, 'State, None'],
    [null, 'State, Select'],
  ]);
});

test('a search result fills only its own field, whole', () => {
  renderScreen('native');
  const place = { id: '7', name: 'Austin', region: 'TX' };
  setPlaceParams({ result: { start: place } });
  expect(values).toEqual({ start: place });
  expect(screen.getByText('Austin, TX')).toBeTruthy();
});

test('who opened a picker by the keyboard goes on from its field', () => {
  renderScreen('root');
  const field = screen.getByRole('button', { name: 'State, Select' });
  field.focus();
  fireEvent.click(field);
  field.blur();
  act(() => container.goBack());
  expect(document.activeElement).toBe(field);
});
