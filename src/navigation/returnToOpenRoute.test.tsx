import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { NavigationService } from './NavigationService';
import { returnToOpenRoute } from './returnToOpenRoute';
import { stackProps } from './stackProps';

const Stack = createNativeStackNavigator<ParamListBase>();
const Inner = createNativeStackNavigator<ParamListBase>();
const Tab = createBottomTabNavigator<ParamListBase>();
const Nothing = () => null;

const Trips = () => (
  <Inner.Navigator {...stackProps}>
    <Inner.Screen name="Trips" component={Nothing} />
    <Inner.Screen name="TripSummaryScreen" component={Nothing} />
  </Inner.Navigator>
);
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="TripsTab" component={Trips} />
    <Tab.Screen name="Me" component={Trips} />
  </Tab.Navigator>
);

test('a page above the tabs leads back to the very screen beneath that opened it', () => {
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="Root" component={Tabs} />
        <Stack.Screen name="MainCampgroundDetails" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  NavigationService.setContainer(container as never);
  const go = (name: string, params?: object) => act(() => container.navigate(name, params));
  const openTrip = (tab: string, tripId: string) =>
    go('Root', { screen: tab, params: { screen: 'TripSummaryScreen', initial: false, params: { tripId } } });

  expect(returnToOpenRoute('TripSummaryScreen', { tripAction: 'add' })).toBe(false);
  openTrip('Me', '5');
  openTrip('TripsTab', '6');
  go('Root', { screen: 'Me' });
  go('MainCampgroundDetails', { campgroundId: '1' });
  go('MainCampgroundDetails', { campgroundId: '2' });
  const tripKey = () => container.getCurrentRoute()?.key;

  act(() => void returnToOpenRoute('TripSummaryScreen', { tripAction: 'add' }));
  expect(container.getRootState()?.routes).toHaveLength(1);
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'TripSummaryScreen',
    params: { tripId: '5', tripAction: 'add' },
  });
  const key = tripKey();
  act(() => void returnToOpenRoute('TripSummaryScreen', { tripAction: 'remove' }));
  expect(tripKey()).toBe(key);
});
