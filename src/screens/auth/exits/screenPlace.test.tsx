import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { getScreenPlace, leaveEntries, openInFlow, removeFromStack } from './screenPlace';

type Navigation = NavigationProp<ParamListBase>;

const Stack = createNativeStackNavigator<ParamListBase>();
const Inner = createNativeStackNavigator<ParamListBase>();
const Nothing = () => null;

let form: { navigation: Navigation; key: string };
const Form = ({ navigation, route }: { navigation: Navigation; route: { key: string } }) => {
  form = { navigation, key: route.key };
  return null;
};
const Flow = () => (
  <Inner.Navigator>
    <Inner.Screen name="SignIn" component={Form} />
    <Inner.Screen name="Join" component={Nothing} />
    <Inner.Screen name="AccountConfirmation" component={Nothing} />
  </Inner.Navigator>
);

function openForm(name: string) {
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Nothing} />
        <Stack.Screen name="AuthActions" component={Flow} />
        <Stack.Screen name="LoneForm" component={Form} />
        <Stack.Screen name="Opened" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.navigate(name as never));
  const place = () => getScreenPlace(container, form.key);
  const names = () => container.getRootState()?.routes.map((route) => route.name);
  return { container, place, names };
}

test('a step back takes the flow away below a page that has opened on top', () => {
  const { container, place, names } = openForm('AuthActions');
  act(() => container.navigate('Opened' as never));
  act(() => removeFromStack(form.navigation, place() ?? []));
  expect(names()).toEqual(['Root', 'Opened']);
  expect(place()).toBeUndefined();
});

test('who signs in after all is not led back to the form for joining', () => {
  const { container, place, names } = openForm('AuthActions');
  act(() => container.navigate('Join' as never));
  act(() => container.dispatch(StackActions.push('SignIn')));
  act(() => leaveEntries(form.navigation, place() ?? []));
  expect(names()).toEqual(['Root']);
});

test('the welcome opens in the flow around a form, else in a new one in its place', () => {
  const inFlow = openForm('AuthActions');
  act(() => openInFlow(form.navigation, inFlow.place() ?? [], 'AccountConfirmation', {}));
  expect(inFlow.names()).toEqual(['Root', 'AuthActions']);
  expect(inFlow.container.getCurrentRoute()?.name).toBe('AccountConfirmation');

  const alone = openForm('LoneForm');
  act(() => openInFlow(form.navigation, alone.place() ?? [], 'AccountConfirmation', {}));
  expect(alone.names()).toEqual(['Root', 'AuthActions']);
  expect(alone.container.getCurrentRoute()?.name).toBe('AccountConfirmation');
});
