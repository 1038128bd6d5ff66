import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { session } from '@/actions/testing/createTestStore';
import { quarvelModelInstance } from '@/api/clients';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { stackProps } from '@/navigation/stackProps';
import { registerSignInFlow } from '@/screens/auth/gates/signInFlow';
import { setAmenitySelection } from '@/screens/review/reviewUISlice';
import { speedTest } from '@/services/ads/speedTest';
import { updateModelsById } from '@/store/models/modelActions';
import { setSession } from '@/store/session/sessionSlice';
import { updateUI } from '@/store/ui/uiSlice';
import { type Resolver, resolver } from '@/utils/resolver';
import { FieldReportStack } from './FieldReportStack';

// jsdom draws neither maps nor animations.
jest.mock('@/map/view', () => ({ Map: () => null, StillMap: () => null, CampgroundShapeSource: () => null }));
jest.mock('@/platform/animation', () => ({ AnimationView: () => null }));
jest.mock('@/services/ads/speedTest');

const mockSent: { computedSpeed: number; authorId?: string }[] = [];
jest.mock('@/actions/write', () => ({
  ...jest.requireActual('@/actions/write'),
  getWriteResult: () => async () => ({ status: 'stored' }),
  postNetworkReport: (report: (typeof mockSent)[number]) => mockSent.push(report),
}));

const Stack = createNativeStackNavigator<ParamListBase>();
let tests: Resolver<number>[];
let container: ReturnType<typeof createNavigationContainerRef<ParamListBase>>;

beforeAll(() => {
  quarvelModelInstance.defaults.adapter = () => new Promise(() => undefined);
  registerSignInFlow(async () => () => null);
});
beforeEach(() => {
  jest.useFakeTimers();
  // The library dislikes the steps' having the name of the stack they stand in.
  jest.spyOn(console, 'warn').mockImplementation();
  mockSent.length = 0;
  tests = [];
  jest.mocked(speedTest).mockImplementation(() => {
    const test = resolver<number>();
    tests.push(test);
    return test;
  });
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const getStep = () => (container.getCurrentRoute()?.params as { stepIndex?: number })?.stepIndex ?? 0;

/** Earlier steps stay beneath. */
async function press(text: string) {
  fireEvent.click(screen.getAllByText(text).at(-1) as HTMLElement);
  await pass(400);
}

async function openTest({ isSignedIn }: { isSignedIn: boolean }) {
  container = createNavigationContainerRef<ParamListBase>();
  const { store } = renderKit(
    <NavigationContainer ref={container}>
      <Stack.Navigator {...stackProps} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Search">{() => null}</Stack.Screen>
        <Stack.Screen name="FieldReport" component={FieldReportStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => {
    setReachable(store, true);
    if (isSignedIn) store.dispatch(setSession(session));
    store.dispatch(setAmenitySelection({ wifi: true }));
    store.dispatch(updateUI({ displayedCampgroundToReviewId: '5' }));
    container.navigate('FieldReport', { campgroundId: '5' });
  });
  await pass(0);
  await press('Get Started');
  await press('I am at this campground');
  return store;
}

test('a test that was left by the way back moves nothing on', async () => {
  await openTest({ isSignedIn: false });
  await press('Start Test');
  act(() => container.goBack());
  await press('I am at this campground');
  await press('Start Test');
  tests[0].resolve(80);
  await pass(6000);
  expect(getStep()).toBe(2);

  tests[1].resolve(4);
  await pass(4000);
  expect(getStep()).toBe(2);
  await pass(2000);
  expect(getStep()).toBe(3);

  fireEvent.click(screen.getAllByLabelText('Close').at(-1) as HTMLElement);
  await pass(400);
  expect(container.getCurrentRoute()?.name).toBe('Search');
  expect(mockSent).toEqual([expect.objectContaining({ computedSpeed: 4, authorId: undefined })]);
});

test('the way back takes the offer to add a place along', async () => {
  const store = await openTest({ isSignedIn: false });
  act(() => container.goBack());
  await press('I am not at this campground');
  expect(selectPromptConfig(store.getState())?.title).toBe('Tell Us More');
  act(() => container.goBack());
  await pass(400);
  expect(selectPromptConfig(store.getState())).toBeNull();
});

test('a step that is opened again waits for a new test', async () => {
  const store = await openTest({ isSignedIn: true });
  expect(store.getState().reviewUI.amenities).toEqual({});
  await press('Start Test');
  await press('Start Test');
  expect(tests).toHaveLength(1);
  tests[0].resolve(0);
  await pass(6000);
  expect(getStep()).toBe(3);

  act(() => container.goBack());
  act(() => container.goBack());
  await press('I am at this campground');
  await pass(6000);
  expect(getStep()).toBe(2);
  await press('Start Test');
  tests[1].resolve(7);
  await pass(6000);
  await press('Next');
  expect(getStep()).toBe(5);
  await press('Maybe Later');
  expect(container.getCurrentRoute()?.name).toBe('Search');
  expect(mockSent.map(({ computedSpeed }) => computedSpeed)).toEqual([0, 7]);
  expect(store.getState().ui.displayedCampgroundToReviewId).toBeNull();
});

test('who signs in on the thanks sends one report', async () => {
  const store = await openTest({ isSignedIn: false });
  await press('Start Test');
  tests[0].resolve(9);
  await pass(6000);
  await press('Next');
  expect(mockSent).toEqual([]);
  await press('Join or Sign In');
  const user = { id: '1', type: 'users', camperType: ['tent'], confirmedAt: '2026-01-01' } as const;
  act(() => {
    store.dispatch(updateModelsById({ users: { 1: user as never } }));
    store.dispatch(setSession(session));
  });
  await pass(400);
  expect(screen.getAllByText('Add Review')).toHaveLength(2);
  act(() => container.goBack());
  await pass(400);
  expect(mockSent).toEqual([expect.objectContaining({ computedSpeed: 9, authorId: '1' })]);
});
