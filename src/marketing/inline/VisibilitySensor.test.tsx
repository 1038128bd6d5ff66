/*
 * Checks the visibility arithmetic by itself, then the sensor inside a real navigation stack. In
 * the stack tests the position comes from a mocked getBoundingClientRect that reads the variable
 * top, and the scroll offset from a state setter that Page hands out. Time is faked, so a new
 * position reaches the sensor once pass has run the timers.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import { useState } from 'react';
import { View, type Viewport, ViewportContext } from '@/components';
import { renderKit } from '@/components/testing/renderKit';
import { isViewable } from './isViewable';
import { VisibilitySensor, type VisibilitySensorProps } from './VisibilitySensor';

const noViewport: Viewport = {
  scrollY: 0,
  viewportTop: 0,
  viewportHeight: 0,
  viewportBottom: 0,
  viewportConfig: {},
  registerScroll() {},
  registerLayout() {},
};
/**
 * The visible band runs from 50 to 550, so a view 100 high fits whole from y 50 to y 450.
 */
const viewport = { ...noViewport, viewportTop: 50, viewportHeight: 500, viewportBottom: 550 };

// A row gives y and height, changes to the viewport, the sensor's own buffers and the result. At y
// 451 one hundredth is hidden, and 99 percent meets the threshold; at 452 it is 98. A header
// buffer of 60 moves the upper edge to 110, which hides a tenth of a view at y 100.
test.each<[string, [number, number], Partial<Viewport>, object, boolean]>([
  ['whole', [100, 100], {}, {}, true],
  ['one hundredth below', [451, 100], {}, {}, true],
  ['two hundredths below', [452, 100], {}, {}, false],
  ['two hundredths above', [48, 100], {}, {}, false],
  ['without height', [100, 0], {}, {}, false],
  ['under the header', [100, 100], { viewportConfig: { bufferTop: 60 } }, {}, false],
  [
    'under the header, its own buffer not set',
    [100, 100],
    { viewportConfig: { bufferTop: 60 } },
    { bufferTop: 0 },
    false,
  ],
  [
    'with a smaller buffer of its own',
    [100, 100],
    { viewportConfig: { bufferTop: 60 } },
    { bufferTop: 20 },
    true,
  ],
  ['above the footer', [400, 100], {}, { bufferBottom: 60 }, false],
  ['outside every scroll view', [0, 10], noViewport, {}, false],
])('a view is in view: %s', (_, [y, height], around, own, expected) => {
  expect(isViewable({ y, height }, { ...viewport, ...around }, own, 99)).toBe(expected);
});

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
/**
 * useWindowPosition measures in a timeout, and act lets React apply the state that follows.
 */
const pass = (ms = 50) => act(() => jest.advanceTimersByTimeAsync(ms));

const reports: [isVisible: boolean, wasSeenBefore: boolean][] = [];
const report = (...args: [boolean, boolean]) => void reports.push(args);
/** The reports so far that stand for an impression. */
const countImpressions = () => reports.filter(([isVisible, wasSeen]) => isVisible && !wasSeen).length;

let top = 900;
let modes: Partial<VisibilitySensorProps> = {};
let setOffset: (y: number) => void;

function Page() {
  const [scrollY, setScrollY] = useState(0);
  // Lets scrollTo change the viewport from outside the component, which makes the sensor measure
  // again.
  setOffset = setScrollY;
  return (
    <ViewportContext value={{ ...viewport, scrollY }}>
      <VisibilitySensor {...modes} onChange={report} />
    </ViewportContext>
  );
}

async function scrollTo(y: number) {
  // Set before the offset, since the measurement that the new offset causes reads it.
  top = y;
  act(() => setOffset(y));
  await pass();
}

async function leaveAndReturn() {
  // Page stays mounted under Other, so its sensor gets blur and focus rather than a new start.
  act(() => navigation.navigate('Other'));
  await pass();
  act(() => navigation.goBack());
  await pass();
}

async function draw(ownModes: typeof modes = {}) {
  modes = ownModes;
  renderKit(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
        <Stack.Screen name="Other" component={View} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await pass();
}

beforeEach(() => {
  jest.useFakeTimers();
  top = 900;
  // Emptied in place, because report pushes to this same array.
  reports.length = 0;
  jest
    .spyOn(HTMLElement.prototype, 'getBoundingClientRect')
    .mockImplementation(() => ({ left: 0, top, width: 300, height: 100 }) as DOMRect);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a spot counts once for each visit in which it is scrolled into view', async () => {
  await draw();
  expect(countImpressions()).toBe(0);
  // The second 300 is reported with wasSeenBefore true, so it adds no impression.
  for (const y of [300, 900, 300]) await scrollTo(y);
  expect(countImpressions()).toBe(1);
  await leaveAndReturn();
  expect(countImpressions()).toBe(2);
  // Out of view on return, the spot reports false; the next scroll into view is then the first of
  // the new visit.
  await scrollTo(900);
  await leaveAndReturn();
  expect(countImpressions()).toBe(2);
  await scrollTo(300);
  expect(countImpressions()).toBe(3);
});

test('a spot counts each time that its screen comes to the front, wherever it stands', async () => {
  await draw({ onFocusAdTracking: true });
  await scrollTo(300);
  // Counted at mount because the screen had focus; the scroll added nothing.
  expect(countImpressions()).toBe(1);
  await leaveAndReturn();
  expect(countImpressions()).toBe(2);
});
