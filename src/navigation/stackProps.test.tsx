import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { NavigationService } from './NavigationService';
import type { RouteName } from './RouteParams';
import { registerRoutes } from './routes';
import { stackProps } from './stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();
const Inner = createNativeStackNavigator<ParamListBase>();
const Nothing = () => null;

const Tab = () => (
  <Inner.Navigator {...stackProps}>
    <Inner.Screen name="List" component={Nothing} />
    <Inner.Screen name="Search" component={Nothing} />
  </Inner.Navigator>
);

function openApp() {
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="Root" component={Tab} />
        <Stack.Screen name="Wizard" component={Nothing} />
        <Stack.Screen name="Picker" component={Nothing} />
        <Stack.Screen name="MainCampgroundDetails" component={Nothing} />
        <Stack.Screen name="NativeStack" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  NavigationService.setContainer(container as never);
  const go = (name: string, params?: object) =>
    act(() => NavigationService.navigate(name as RouteName, params as never));
  const names = () => container.getRootState()?.routes.map(({ name }) => name);
  return { container, go, names };
}

test('requests made before the container is ready are dropped', () => {
  expect(() => NavigationService.navigate('Feedback')).not.toThrow();
  expect(NavigationService.canGoBack()).toBe(false);
  expect(NavigationService.addListener('state', Nothing)).toEqual(expect.any(Function));
});

test('going to an open route returns to it and adds the new parameters to the old ones', () => {
  const { container, go, names } = openApp();
  go('Wizard', { stepIndex: 2 });
  go('Picker', { fromScreen: 'Wizard' });
  go('Wizard', { result: { state: 'OR' } });
  expect(names()).toEqual(['Root', 'Wizard']);
  expect(container.getCurrentRoute()?.params).toEqual({ stepIndex: 2, result: { state: 'OR' } });

  go('Search', { reset: true });
  expect(names()).toEqual(['Root']);
  expect(container.getCurrentRoute()).toMatchObject({ name: 'Search', params: { reset: true } });
});

test('a place opens anew above another place', () => {
  registerRoutes({ MainCampgroundDetails: { title: 'Campground', opensAnew: true } });
  const { go, names } = openApp();
  go('MainCampgroundDetails', { campgroundId: '1' });
  go('Picker');
  go('MainCampgroundDetails', { campgroundId: '2' });
  expect(names()).toEqual(['Root', 'MainCampgroundDetails', 'Picker', 'MainCampgroundDetails']);
  go('MainCampgroundDetails', { campgroundId: '3' });
  go('MainCampgroundDetails', { campgroundId: '3' });
  expect(names()).toHaveLength(5);
});

test('a page above a modal stays when it opens a modal itself', () => {
  const { go, names } = openApp();
  go('NativeStack', { screen: 'SearchFilters' });
  go('Picker');
  for (const screen of ['AddToList', 'EditList']) go('NativeStack', { screen });
  expect(names()).toEqual(['Root', 'NativeStack', 'Picker', 'NativeStack']);
});
