/*
 * Runs the trip wizard in a real navigation container over a store joined to a fake API, and
 * checks what outlives moving between steps, entering by a link, restoring an older navigation
 * state and ending a build. openApp mounts the tree and returns the store, the API, the container
 * and a reader of the wizard's draft. Home publishes the opener hook, so that tests can call it
 * outside a component. Tests mix presses on visible texts with direct calls on the container, and
 * startBuilding brings a trip to the point where its requests wait for an answer.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { connectFakeApi, session } from '@/actions/testing/createTestStore';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { stackProps } from '@/navigation/stackProps';
import { updateModelsById } from '@/store/models/modelActions';
import { updateOrvoSettings } from '@/store/orvo/orvoSlice';
import { setSession } from '@/store/session/sessionSlice';
import { updateUI } from '@/store/ui/uiSlice';
import { selectTripWizardUI } from '../state/tripUISelectors';
import { updateTripWizard } from '../state/tripUISlice';
import { TripWizardStack } from './TripWizardStack';
import { useOpenTripWizard } from './useOpenTripWizard';

// It draws on a canvas.
jest.mock('../overlays/TripUpdateOverlay', () => ({ TripUpdateOverlay: () => null }));

/**
 * Without initial metrics the provider holds its children back until the insets have been
 * measured.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 20, right: 0, bottom: 0, left: 0 },
};
const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * Set anew by each render of Home, so it can be called only after openApp has rendered the tree.
 */
let openWizard: ReturnType<typeof useOpenTripWizard>;
function Home() {
  openWizard = useOpenTripWizard();
  return null;
}

const Nothing = () => null;

function openApp() {
  const { store, api } = connectFakeApi();
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer ref={container}>
          <Stack.Navigator {...stackProps} screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Root" component={Home} />
            <Stack.Screen name="TripWizard" component={TripWizardStack} />
            <Stack.Screen name="Place" component={Nothing} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  // getTrip reads the store at each call, so a reader obtained before a change still sees the
  // result of it.
  return { store, api, container, getTrip: () => selectTripWizardUI(store.getState()) };
}

/** Controls take two quick presses for one. */
const REPEAT_PAUSE_MS = 260;

/** Earlier steps stay beneath. */
async function press(text: string) {
  // The last match in document order belongs to the step on top. getAllByText throws when nothing
  // matches, so the cast never hides a missing element.
  fireEvent.click(screen.getAllByText(text).at(-1) as HTMLElement);
  // Real time has to pass here, and act applies the updates that arrive during the wait.
  await act(() => new Promise((resolve) => setTimeout(resolve, REPEAT_PAUSE_MS)));
}

// The library dislikes the steps' having the name of the stack they stand in.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());
afterEach(() => jest.restoreAllMocks());

/**
 * The id equals the name, so an expectation can rebuild the same record from one word.
 */
const place = (name: string) => ({ id: name, type: 'places', name });

test('a step that is visited again changes only what it shows', async () => {
  const { container, getTrip } = openApp();
  act(() => openWizard());
  await press('Blank Trip');
  await press('Continue');
  for (const id of ['waypoint.start', 'waypoint.destination'])
    act(() => container.navigate('TripWizard', { result: { [id]: place(id) } }));
  // Both places came back as params of the wizard's route, and handing them in must not move it
  // off the step at index 1.
  expect(container.getCurrentRoute()?.params).toMatchObject({ stepIndex: 1 });
  await press('Continue');
  fireEvent.change(screen.getByDisplayValue('25'), { target: { value: '11' } });
  await press('Continue');
  expect(getTrip()?.vehicle?.mpg).toBe('11');

  // Two steps back lead from the step after the vehicle to the one with the places, which is then
  // submitted a second time.
  act(() => container.goBack());
  act(() => container.goBack());
  await press('Add a Stop');
  // The key is a path into the draft: 'waypoints[0]' fills the first element of a list, while
  // 'waypoint.start' above fills a member of an object.
  act(() => container.navigate('TripWizard', { result: { 'waypoints[0]': place('stop') } }));
  await press('Continue');
  expect(getTrip()).toMatchObject({
    trip: { recommendStops: false },
    vehicle: { mpg: '11' },
    waypoint: { start: place('waypoint.start') },
    waypoints: [place('stop')],
  });
  // Exactly one field may show 11: the vehicle step opened again takes up the kept value, and no
  // earlier copy of it is still mounted.
  expect(screen.getAllByDisplayValue('11')).toHaveLength(1);
});

test('a link starts afresh, with the vehicle that was to be remembered', () => {
  const { store, container, getTrip } = openApp();
  // A leftover draft with the opposite choice, which the link has to discard for the radio below
  // to be checked.
  store.dispatch(updateTripWizard({ trip: { recommendStops: false } }));
  store.dispatch(updateModelsById({ vehicles: { 5: { id: '5', type: 'vehicles', userId: '1', mpg: 9 } } }));
  store.dispatch(updateOrvoSettings({ key: 'savedVehicleId', value: '5' }));
  act(() => container.navigate('TripWizard', { screen: 'TripWizard' }));
  expect(screen.getByRole('radio', { name: /Recommended Trip/ }).getAttribute('aria-checked')).toBe('true');
  // The stored vehicle has neither fuelType nor saveVehicle, so these two show what the wizard
  // adds to the record.
  expect(getTrip()?.vehicle).toMatchObject({ id: '5', mpg: 9, fuelType: 'regular', saveVehicle: true });
});

test("the browser's history does not bring back the steps of a trip that has been built", async () => {
  const { store, container } = openApp();
  act(() => openWizard());
  await press('Continue');
  // Taken while the wizard is open, this state plays the part of a history entry that resetRoot
  // later brings back.
  const state = container.getRootState();
  act(() => container.navigate('Root'));
  store.dispatch(updateUI({ displayedTripId: '7' }));
  act(() => container.resetRoot(state));
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['Root']);
});

/**
 * Fills the draft through the store instead of walking through the steps, and returns while the
 * requests are still unanswered, so that each test decides how the build ends.
 */
async function startBuilding({ store, api, container }: ReturnType<typeof openApp>) {
  act(() => openWizard());
  const waypoint = { start: place('start'), destination: place('destination') };
  act(() => void store.dispatch(updateTripWizard({ trip: { recommendStops: false }, waypoint })));
  // A push adds a route even when one of the same name is on top, where navigate would reuse it.
  act(() => container.dispatch(StackActions.push('TripWizard', { stepIndex: 9, initialized: true })));
  fireEvent.change(screen.getAllByRole('textbox').at(-1) as HTMLElement, { target: { value: 'Home' } });
  await press('Build My Trip');
  expect(api.exchanges).not.toEqual([]);
}

test('the wizard goes when its trip is built, also from beneath another page, and history does not bring it back', async () => {
  const app = openApp();
  await startBuilding(app);
  const { api, container } = app;
  // With another page on top, the wizard has to be taken out from the middle of the stack and not
  // merely popped.
  act(() => container.navigate('Place'));
  // Captured before the answers arrive, so it still contains the wizard that must not return.
  const state = container.getRootState();
  await act(() => api.answerAll());
  const getNames = () => container.getRootState()?.routes.map(({ name }) => name);
  expect(getNames()).toEqual(['Root', 'Place']);
  act(() => container.resetRoot(state));
  expect(getNames()).toEqual(['Root', 'Place']);
});

test.each([
  ['1', 'Unable to Save Trip'],
  ['2', undefined],
])('of a trip that could not be saved user %s, signed in by then, is told: %s', async (userId, title) => {
  const app = openApp();
  await startBuilding(app);
  const { store, api } = app;
  // The session changes after the requests have left and before they are answered, so the failure
  // arrives under whichever user is signed in by then.
  act(() => void store.dispatch(setSession({ ...session, userId })));
  api.nextStatus = 500;
  await act(() => api.answerAll());
  // Gives a prompt time to appear, without which the row that expects none would pass too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(selectPromptConfig(store.getState())?.title).toBe(title);
});
