/*
 * Drives the submit hook through a small stack navigator and a fake API whose requests stay
 * unanswered until answerAll runs. The placeholder text 'Woo-hoo!' stands for the success page, so
 * its presence shows whether the hook navigated. Between a submit and its answer the tests start
 * over, edit or cover the form, then compare what the API stored or what the store still holds.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { connectFakeApi, setReachable } from '@/actions/testing/createTestStore';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import { useSubmitCampground } from './useSubmitCampground';

const Stack = createNativeStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
/**
 * Written again at every render of Form, so a test calls the functions of the latest render with
 * its client id.
 */
let flow: ReturnType<typeof useSubmitCampground>;

function Form() {
  flow = useSubmitCampground();
  return null;
}

function open() {
  const { api, store } = connectFakeApi();
  render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Form" component={Form} />
          <Stack.Screen name="DropPin">{() => null}</Stack.Screen>
          <Stack.Screen name="CampgroundForm">{() => 'Woo-hoo!'}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const getStored = () => [...api.resources.values()].map(({ attributes }) => attributes.name);
  return { api, store, getStored, answerAll: () => act(() => api.answerAll()) };
}

const place = { category: 'parking', name: 'Lot 1', latitude: 44.1, longitude: -121.3 };
/**
 * The promise is dropped on purpose: it settles only after answerAll, which the test calls later,
 * so act must not wait for it.
 */
const submit = (values: object) => act(async () => void flow.submitCampground({ ...values }));

test('an answer that comes while the next campground is entered leaves that one alone', async () => {
  const { answerAll, getStored } = open();
  await submit(place);
  // Gives the form a new client id while Lot 1 is still unanswered; its answer then counts as left
  // behind and must not navigate.
  act(() => flow.submission.startOver());
  await answerAll();
  expect(screen.queryByText('Woo-hoo!')).toBeNull();
  await submit({ ...place, name: 'Lot 2' });
  await answerAll();
  expect(getStored()).toEqual(['Lot 1', 'Lot 2']);
  expect(screen.getByText('Woo-hoo!')).toBeTruthy();
});

test.each(['while it was being sent', 'on a page above after it arrived'])(
  'what was edited %s changes the campground',
  async (when) => {
    const { answerAll, getStored } = open();
    await submit(place);
    const isAbove = when.startsWith('on');
    // With another page on top the answer arrives while Form has no focus, so the hook has to hold
    // it until goBack.
    if (isAbove) act(() => container.navigate('DropPin'));
    else flow.noteEdit();
    await answerAll();
    if (isAbove) {
      flow.noteEdit();
      act(() => container.goBack());
    }
    expect(screen.queryByText('Woo-hoo!')).toBeNull();
    await submit({ ...place, name: 'Lot 1b' });
    await answerAll();
    // One name, not two: the second submit carried the same client id and changed the stored
    // record.
    expect(getStored()).toEqual(['Lot 1b']);
    expect(screen.getByText('Woo-hoo!')).toBeTruthy();
  },
);

test('without a connection a further save changes what is kept, until another campground is begun', async () => {
  const { api, store } = open();
  act(() => setReachable(store, false));
  await submit(place);
  await submit({ ...place, category: 'dispersed' });
  act(() => flow.submission.startOver());
  await submit(place);
  const waiting = selectModelsPendingSave(store.getState());
  // The second save replaced 'parking' by 'dispersed' under one id, and the third got its own.
  // Sorting leaves their order in the store out of the test.
  expect(waiting.map(({ category }) => category).sort()).toEqual(['dispersed', 'parking']);
  expect(api.requests).toEqual([]);
});
