/*
 * Tests click and screen tracking from the outside: a button built on useEventedOnPress, the label
 * made from a control's children, and screen views in a real navigator. Events, store actions and
 * the presses' own work mostly go into one shared log, so a single comparison checks both their
 * content and their order.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { useBlanketAppScreenViewTracking } from '@/navigation/root/useBlanketAppScreenViewTracking';
import * as storeAccess from '@/services/storeAccess';
import { AnalyticsService } from '../AnalyticsService';
import { getClickLabel, registerIconType } from './clickLabel';
import { useEventedOnPress } from './useEventedOnPress';

/**
 * Icon and Row render nothing, because getClickLabel reads the props of the elements and not what
 * they draw.
 */
const Icon = (_props: { icon?: string }) => null;
const Row = (_props: { label?: string; config?: object; children?: ReactNode }) => null;
const Screen = () => null;
const Stack = createNativeStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
const navigationRef = { current: container };

/**
 * Each change of the navigation state flips the toggle, which renders App again and hands the hook
 * a new value. The value itself means nothing, only that it changed.
 */
function App() {
  const [toggle, setToggle] = useState(false);
  useBlanketAppScreenViewTracking({ navStateChangeToggle: toggle, navigationRef });
  return (
    <NavigationContainer ref={container} onStateChange={() => setToggle((value) => !value)}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Screen} />
        <Stack.Screen name="MainCampgroundDetails" component={Screen} />
        <Stack.Screen name="ResetPassword" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * Emptied in place before each test, since the mocks and handlers hold on to this one array.
 */
const log: unknown[] = [];

beforeEach(() => {
  log.length = 0;
  jest.spyOn(AnalyticsService, 'event').mockImplementation((name, params) => void log.push([name, params]));
});

/**
 * The hook returns no handler when there is no onPress, and the button then shows as disabled.
 */
function Button(props: Parameters<typeof useEventedOnPress>[0]) {
  const press = useEventedOnPress(props);
  return (
    <button type="button" disabled={!press} onClick={press}>
      press
    </button>
  );
}
const press = () => fireEvent.click(screen.getByRole('button'));

test('a press reports the click twice, then does its work', () => {
  const onPress = (id?: string) => log.push(`pressed ${id}`);
  render(
    <Button eventID="addReview_cta" id="one" eventData={{ control: 'card' }} onPress={onPress}>
      <Text>Add</Text>
    </Button>,
  );
  press();
  // Outside a navigator there is no route, so the click carries no screen fields. The eventID wins
  // over the id for the event name, while onPress still receives the id. The control in eventData
  // serves as the clickType.
  expect(log).toEqual([
    ['blanket_app_click', { clickLabel: 'Add', clickType: 'card' }],
    ['add_review_cta_click', { eventType: 'user_click', control: 'card' }],
    'pressed one',
  ]);
});

test('a control without a name reports nothing; one without work takes no press', () => {
  const { rerender } = render(<Button onPress={() => log.push('pressed')} />);
  press();
  expect(log).toEqual(['pressed']);
  rerender(<Button eventID="named" />);
  expect(screen.getByRole('button')).toHaveProperty('disabled', true);
});

// The pause runs from the last press, even an ignored one. The third press comes 300 ms after the
// one that counted but only 200 ms after the ignored one, so it is dropped too. At 249 ms a press
// is still a repeat; at exactly 250 ms it counts.
test('quick repeats are ignored, each one starting the pause anew', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<Button onPress={onPress} />);
  const counts = [0, 100, 200, 249, 250].map((pause) => {
    jest.advanceTimersByTime(pause);
    press();
    return onPress.mock.calls.length;
  });
  jest.useRealTimers();
  expect(counts).toEqual([1, 1, 1, 1, 2]);
});

test('the click label names texts, icons and labelled parts in order', () => {
  registerIconType(Icon);
  // "Add " keeps its own trailing space and the join adds another, hence the two spaces before 2.
  // An icon without a name and the false add nothing, and a row's own text comes before that of
  // its children.
  expect(
    getClickLabel([
      <Icon key="1" icon="plus" />,
      <Text key="2">
        Add <Text>{2}</Text>
      </Text>,
      <Row key="3" config={{ text: 'from config' }}>
        <Row label="inner" />
      </Row>,
      <Icon key="4" />,
      false,
    ]),
  ).toBe('[plus] Add  2 from config inner');
});

test('a new route is a screen view, new parameters are not', async () => {
  // Store actions go into the same log as the events, which shows that the screen is updated
  // before its view is reported.
  jest.spyOn(storeAccess, 'dispatch').mockImplementation(((action: unknown) => log.push(action)) as never);
  render(<App />);
  await act(async () => container.navigate('MainCampgroundDetails', { campgroundId: '1' }));
  // This changes the navigation state as well, yet the expected log has no entry for campground 2.
  await act(async () => container.setParams({ campgroundId: '2' }));
  // The token has to arrive masked, as the last expected view shows.
  await act(async () => container.navigate('ResetPassword', { reset_password_token: 's3cret' }));
  const view = (routePath: string, screenName: string, params?: object) => [
    { type: 'UPDATE_SCREEN', payload: routePath },
    [
      'blanket_app_screen_view',
      { routePath, screenName, ...(params && { routeParams: JSON.stringify(params) }) },
    ],
  ];
  expect(log).toEqual([
    ...view('Root', 'Root'),
    ...view('MainCampgroundDetails', 'Main Campground Details', { campgroundId: '1' }),
    ...view('ResetPassword', 'Reset Password', { reset_password_token: '***' }),
  ]);
});
