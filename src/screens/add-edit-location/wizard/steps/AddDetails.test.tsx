/*
 * Drives the whole wizard through presses and typed text, against a fake API, to check what
 * survives when a place saved while offline is changed to another kind. The helpers walk the steps
 * in the wizard's order: kind, name, map, details. Only the map is replaced, by a button that sets
 * fixed coordinates and moves on. At the end the test compares what the fake API holds with what
 * was typed.
 */
import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { connectFakeApi, setReachable } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { commitModelsPendingSave } from '@/actions/write/commitModelsPendingSave';
import { AddEditLocationWizard } from '../AddEditLocationWizard';
import { useAddEditWizardContext } from '../AddEditWizardContext';

jest.mock('../../map/SelectLocation', () => ({ SelectLocation: () => <MockMap /> }));

const Stack = createNativeStackNavigator<ParamListBase>();

/** Stands for the map. */
function MockMap() {
  // It does what the following step relies on: coordinates go into the shared form values before
  // the move to AddDetails.
  const { updateForm } = useAddEditWizardContext();
  const navigation = useNavigation<{ navigate(name: string): void }>();
  const goOn = () => {
    updateForm({ latitude: 44.5, longitude: -121.5 });
    navigation.navigate('AddDetails');
  };
  return (
    <button type="button" onClick={goOn}>
      Place it here
    </button>
  );
}

/**
 * Given as initial metrics, so that the provider can draw its children without waiting for a
 * native measurement.
 */
const frame = { x: 0, y: 0, width: 375, height: 667 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

async function open() {
  const { api, store } = connectFakeApi();
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="AddEditLocation" component={AddEditLocationWizard} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  await act(flush);
  const answerAll = () => act(() => api.answerAll());
  // Puts path and attributes side by side in one flat object, so that a single toMatchObject can
  // check the kind and the fields.
  const getStored = () =>
    [...api.resources.values()].map(({ path, attributes }) => ({ path, ...attributes }));
  return { api, store, answerAll, getStored };
}

// Two presses within a quarter of a second count as one.
let passedMs = 0;
/**
 * Taken before the spy is installed; otherwise the mock would call itself without end.
 */
const { now } = performance;
beforeEach(() => jest.spyOn(performance, 'now').mockImplementation(() => now.call(performance) + passedMs));

const press = async (text: string) => {
  // 300 ms is more than the quarter of a second, so two presses in a row count as two.
  passedMs += 300;
  // Screens further down the stack can still be mounted and show the same text, such as Continue;
  // the last match belongs to the one in front.
  fireEvent.click(screen.getAllByText(text).at(-1) as HTMLElement);
  await act(flush);
};
const field = (label: string) => screen.getAllByLabelText(label).at(-1) as HTMLInputElement;
const type = (label: string, text: string) => fireEvent.change(field(label), { target: { value: text } });

async function choose(kind: string, name?: string) {
  await press(kind);
  await press('Continue');
  // Without a name the field is left alone, which shows that the name entered earlier is still
  // there.
  if (name) type(`Name of ${kind}`, name);
  await press('Continue');
  await press('Place it here');
}
async function goBackToKinds() {
  // One press for each step passed: details to map, map to name, name to the choice of kind.
  for (const _step of ['details', 'map', 'name']) await press('Back');
}

test('a station that waits becomes one of another kind with all that fits', async () => {
  const { store, answerAll, getStored } = await open();
  // With the API out of reach the first save has to wait, so the change of kind meets a place that
  // has no answer yet.
  act(() => setReachable(store, false));
  await choose('Dump Station', 'Roadside');
  type('Property Email Address', 'road@camp.example');
  type('Price for Registered Guests', '5');
  await press('None - open all year');
  await press('Big Rig Friendly');
  await press('Rinsing Water');
  await press('Save');
  await goBackToKinds();
  await choose('Water Station');
  expect(field('Property Email Address').value).toBe('road@camp.example');
  // To and fro, and to where it was going.
  await goBackToKinds();
  await choose('Dump Station');
  await goBackToKinds();
  await choose('Water Station');
  await press('Save');

  act(() => setReachable(store, true));
  // The commit is started but not awaited, so that the test can go on to answer its requests.
  await act(async () => void store.dispatch(commitModelsPendingSave()));
  await answerAll();
  const [station, ...others] = getStored();
  // Two saves and several changes of kind must still end as one station, not one for each kind.
  expect(others).toEqual([]);
  expect(station).toMatchObject({
    path: 'water-stations',
    name: 'Roadside',
    email: 'road@camp.example',
    seasonStart: '--01-01',
    seasonEnd: '--12-31',
    bigRigFriendly: true,
  });
  // The price and the rinsing water were entered for the dump station and must not follow it into
  // a water station.
  expect(station).not.toHaveProperty('registeredPrice');
  expect(station).not.toHaveProperty('rinsingWater');
});
