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
import { connectFakeApi, setReachable } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { DrawingWatch, getDrawnComponents } from '@/components/testing/DrawingWatch';
import { updateModelsById } from '@/store/models/modelActions';
import type { LocationModel } from '../LocationRecord';
import { AddEditLocationWizard } from '../wizard/AddEditLocationWizard';
import type { EditMode } from '../wizard/AddEditWizardContext';

jest.mock('@/map/view', () => ({ StillMap: () => null, CampgroundShapeSource: () => null }));
jest.mock('../map/SelectLocation', () => ({ SelectLocation: () => null }));
jest.mock('../wizard/steps/Success', () => ({ Success: () => 'Thank you' }));

const Stack = createNativeStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();

const campground = {
  id: '7',
  type: 'campgrounds',
  name: 'Elk Flat',
  category: 'established',
  detailedCategory: 'private',
  priceLow: '0.00',
  priceHigh: '15.00',
  phoneNumber: '+1 541 555 0100',
  seasonStart: '--05-01',
  seasonEnd: '--10-31',
};

async function open(editMode: EditMode, changes: object = {}) {
  const location = { ...campground, ...changes } as LocationModel;
  const { api, store } = connectFakeApi();
  const path = location.type === 'campgrounds' ? 'campgrounds' : 'water-stations';
  api.resources.set('7', { id: '7', path, attributes: { ...location } });
  act(() => void store.dispatch(updateModelsById({ [location.type]: { 7: location } } as never)));
  const params = { mode: location.detailedCategory, location, edit: true, editMode };
  render(
    <Provider store={store}>
      <SafeAreaProvider
        initialMetrics={{
          frame: { x: 0, y: 0, width: 375, height: 667 },
          insets: { top: 0, right: 0, bottom: 0, left: 0 },
        }}
      >
        <DrawingWatch>
          <NavigationContainer ref={container}>
            <Stack.Navigator>
              <Stack.Screen
                name="AddEditLocation"
                component={AddEditLocationWizard}
                initialParams={{ screen: 'Edit', params }}
              />
            </Stack.Navigator>
          </NavigationContainer>
        </DrawingWatch>
      </SafeAreaProvider>
    </Provider>,
  );
  const answerAll = () => act(() => api.answerAll());
  await answerAll();
  const getWrites = () =>
    api.exchanges
      .filter(({ config }) => config.method !== 'get')
      .map(({ config }) => ({ url: config.url, ...JSON.parse(config.data).data }));
  return { api, store, answerAll, getWrites };
}

// Two presses within a quarter of a second count as one.
let passedMs = 0;
const { now } = performance;
beforeEach(() => jest.spyOn(performance, 'now').mockImplementation(() => now.call(performance) + passedMs));

// By text: asking a form this long for roles takes seconds.
const press = async (text: string, index = 0) => {
  passedMs += 300;
  fireEvent.click(screen.getAllByText(text).at(index) as HTMLElement);
  await act(flush);
};
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
const valueOf = (label: string) => (screen.getByLabelText(label) as HTMLInputElement).value;

test('a key press draws only the field that it changes', async () => {
  await open('edit');
  // The first change also tells the form that it has one.
  type('Property Name', 'Elk Flats');
  const drawn = getDrawnComponents(() => type('Property Name', 'Elk Flats North'));
  expect(drawn.filter((name) => /^Form(Input|Select|Checkbox|Boxed|Section|Radio)/.test(name))).toEqual([
    'FormInput',
  ]);
  expect(drawn.length).toBeLessThan(40);
});

test('shows what is stored and sends what was changed', async () => {
  const { getWrites, answerAll } = await open('edit');
  expect(['Daily Price Low', 'Daily Price High', 'Property Phone'].map(valueOf)).toEqual([
    '',
    '$ 15.00',
    '(541) 555-0100',
  ]);
  type('Property Name', 'Elk Flats');
  await press('Save');
  await press('Save');
  expect(getWrites()).toEqual([
    {
      url: 'campgrounds/7',
      id: '7',
      type: 'campgrounds',
      relationships: {},
      attributes: {
        name: 'Elk Flats',
        'season-start': '--05-01',
        'season-end': '--10-31',
        'reservation-url': '',
        'reservation-phone-number': '',
      },
    },
  ]);
  await answerAll();
  expect(screen.getByText('Thank you')).toBeTruthy();
});

test('a refused edit stays with its reason, and can be saved again', async () => {
  const { api, answerAll } = await open('edit');
  type('Property Name', 'Elk Flats');
  api.nextStatus = 422;
  await press('Save');
  await answerAll();
  expect(screen.getByText('Try again.')).toBeTruthy();
  expect(valueOf('Property Name')).toBe('Elk Flats');
  await act(async () => container.navigate('AddEditLocation', { screen: 'UnsavedChanges' }));
  expect(screen.getByText(/^You have unsaved changes/)).toBeTruthy();
  await press('Back');
  await press('Save');
  await answerAll();
  expect(screen.getByText('Thank you')).toBeTruthy();
});

test.each<[name: string, stored: object, change: () => unknown, sent: Record<string, unknown>]>([
  [
    'a stored river is taken back by "No"',
    { river: true, lake: false },
    () => press('No', 1),
    { river: false },
  ],
  [
    'a season that the fields cannot show stays',
    { seasonStart: '2026-05-01', seasonEnd: null },
    () => undefined,
    {
      'season-start': undefined,
      'season-end': '',
    },
  ],
  [
    'an open year is a season',
    {},
    () => press('None - open all year'),
    {
      'season-start': '--01-01',
      'season-end': '--12-31',
    },
  ],
  [
    'a broader category follows',
    {},
    () => press('Overnight Parking'),
    {
      'detailed-category': 'overnight_parking',
      category: 'overnight_parking',
    },
  ],
  [
    'hidden fields stop no save',
    { reservationUrl: 'call us' },
    () => press('Free Dispersed Camping'),
    {
      'detailed-category': 'dispersed',
      category: 'dispersed',
    },
  ],
])('%s', async (_name, stored, change, sent) => {
  const { getWrites, answerAll } = await open('edit', stored);
  await change();
  await press('Save');
  expect(getWrites()).toHaveLength(1);
  const { attributes } = getWrites()[0];
  expect(Object.fromEntries(Object.keys(sent).map((key) => [key, attributes[key]]))).toEqual(sent);
  expect(attributes).not.toHaveProperty('lake');
  await answerAll();
});

test('an edit that waits takes in the next one and forgets nothing', async () => {
  const { store, api, getWrites, answerAll } = await open('edit', { river: true });
  await press('No', 1);
  act(() => void setReachable(store, false));
  await press('Save');
  expect(screen.getByText(/^What you entered is kept on your phone/)).toBeTruthy();
  type('Property Name', 'Elk Flats');
  await press('Save');
  expect(getWrites()).toEqual([]);
  act(() => void setReachable(store, true));
  await press('Save');
  await answerAll();
  expect(api.resources.get('7')?.attributes).toMatchObject({ name: 'Elk Flats', river: false });
});

test('a form opened again shows what is kept of an edit, and takes none of it back', async () => {
  const { store, api, answerAll } = await open('edit', { coordinates: null });
  const location = { ...campground } as LocationModel;
  act(() => void setReachable(store, false));
  type('Property Name', 'Elk Flats');
  await press('Yes');
  type('Reservation Website', 'https://book.example.com');
  await press('Save');
  await act(async () =>
    container.dispatch(
      StackActions.push('AddEditLocation', {
        screen: 'Edit',
        params: { mode: 'private', location, edit: true, editMode: 'edit' },
      }),
    ),
  );
  const again = screen.getAllByLabelText('Property Name').at(-1) as HTMLInputElement;
  expect(again.value).toBe('Elk Flats');
  fireEvent.change(screen.getAllByLabelText('Property Email Address').at(-1) as HTMLElement, {
    target: { value: 'elk@example.com' },
  });
  await press('Save', -1);
  act(() => void setReachable(store, true));
  await press('Save', -1);
  await answerAll();
  expect(api.resources.get('7')?.attributes).toMatchObject({
    name: 'Elk Flats',
    email: 'elk@example.com',
    reservationUrl: 'https://book.example.com',
  });
});

test('asks each kind of place for what it can have', async () => {
  await open('edit');
  const headers = () =>
    screen
      .getAllByRole('heading')
      .map(({ textContent }) => textContent)
      .slice(2);
  expect(headers()).toHaveLength(13);
  await press('Free Dispersed Camping');
  expect(headers()).toEqual([
    'Name & Location',
    'Type of Location',
    'Contact',
    'Amenities',
    'RV and Trailer Features',
    'Access',
    'Location Features',
    'Nearby Activities',
  ]);
  expect(screen.queryByText('This has different contact information for bookings.')).toBeNull();
});

describe('a report', () => {
  const station = { type: 'waterStations', detailedCategory: undefined, website: 'camp.example' };

  test.each([
    [{}, 'This is not a private campground', 'campgrounds', 'This is not a private campground'],
    [
      { detailedCategory: 'glamping' },
      'This location is miscategorized',
      'campgrounds',
      'This location is miscategorized',
    ],
    [
      { detailedCategory: null },
      'This location is miscategorized',
      'campgrounds',
      'This location is miscategorized',
    ],
    [station, 'This is not a water station', 'water-stations', 'This is not a water station'],
    [station, 'This location is closed', 'water-stations', 'Closed: Fenced off'],
  ])('of %j: "%s"', async (changes, problem, subjectType, reason) => {
    const { getWrites, answerAll } = await open('flag', changes);
    if (reason.includes(':')) {
      await press('Other');
      fireEvent.change(screen.getByPlaceholderText('What should we know?'), {
        target: { value: 'Fenced off' },
      });
    }
    await press(problem);
    await press('Save');
    await press('Save');
    expect(getWrites()).toEqual([
      {
        url: 'flags',
        type: 'flags',
        attributes: { reason, 'client-id': expect.any(String) },
        relationships: { subject: { data: { id: '7', type: subjectType } } },
      },
    ]);
    expect(screen.queryByText('Thank you')).toBeNull();
    await answerAll();
    expect(screen.getByText('Thank you')).toBeTruthy();
  });

  test('of another problem needs words, and is thanked for only when it has arrived', async () => {
    const { getWrites, store, answerAll } = await open('flag');
    await press('Other');
    await press('Save');
    expect(screen.getByText('Additional comments required')).toBeTruthy();
    const comment = screen.getByPlaceholderText('What should we know?') as HTMLInputElement;
    fireEvent.change(comment, { target: { value: 'Burnt down' } });
    act(() => void setReachable(store, false));
    await press('Save');
    expect(screen.getByText('Your report wasn’t sent. You’re offline.')).toBeTruthy();
    expect([comment.value, getWrites()]).toEqual(['Burnt down', []]);
    act(() => void setReachable(store, true));
    await press('Save');
    await answerAll();
    expect(screen.getByText('Thank you')).toBeTruthy();
  });

  test('of nothing is neither sent nor thanked for', async () => {
    const { getWrites } = await open('flag');
    await press('Save');
    expect(getWrites()).toEqual([]);
    expect(screen.queryByText('Thank you')).toBeNull();
  });
});
