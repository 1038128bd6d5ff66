import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import { lazy } from 'react';
import { renderKit } from '@/components/testing/renderKit';
import { NavigationService } from '@/navigation/NavigationService';
import { stackProps } from '@/navigation/stackProps';
import { useNavToTripSummary } from './useNavToTripSummary';

const Stack = createNativeStackNavigator<ParamListBase>();
const Inner = createNativeStackNavigator<ParamListBase>();
const Tab = createBottomTabNavigator<ParamListBase>();
const Nothing = () => null;

const Trips = lazy(async () => {
  await new Promise((resolve) => setTimeout(resolve, 30));
  return {
    default: () => (
      <Inner.Navigator {...stackProps}>
        <Inner.Screen name="Trips" component={Nothing} />
        <Inner.Screen name="TripsListScreen" component={Nothing} />
        <Inner.Screen name="TripSummaryScreen" component={Nothing} />
      </Inner.Navigator>
    ),
  };
});
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Search" component={Nothing} />
    <Tab.Screen name="TripsTab" component={Trips} />
  </Tab.Navigator>
);

let openTrip: ReturnType<typeof useNavToTripSummary>;
function Opener() {
  openTrip = useNavToTripSummary();
  return null;
}

test('behind a trip lies the first screen of its tab, wherever it was opened', async () => {
  const container = createNavigationContainerRef<ParamListBase>();
  const { store } = renderKit(
    <NavigationContainer ref={container}>
      <Opener />
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="Root" component={Tabs} />
        <Stack.Screen name="TripWizard" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  NavigationService.setContainer(container as never);
  const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  const getPlace = () => {
    const root = container.getRootState();
    const tab = root?.routes[0].state?.routes.find(({ name }) => name === 'TripsTab');
    return { above: Number(root?.routes.length) - 1, stack: tab?.state?.routes.map(({ name }) => name) };
  };
  const expected = { above: 0, stack: ['Trips', 'TripSummaryScreen'] };

  act(() => container.navigate('TripWizard'));
  act(() => openTrip('5', true));
  await wait();
  expect(getPlace()).toEqual(expected);
  expect(container.getCurrentRoute()?.params).toEqual({ tripId: '5', isNewTrip: true });
  expect(store.getState().ui.displayedTripId).toBe('5');

  act(() => container.navigate('Root', { screen: 'TripsTab', params: { screen: 'TripsListScreen' } }));
  act(() => openTrip('6'));
  await wait();
  expect(getPlace()).toEqual(expected);
  expect(container.getCurrentRoute()?.params).not.toMatchObject({ isNewTrip: true });
});
