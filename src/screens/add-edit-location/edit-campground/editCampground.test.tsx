import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { connectFakeApi, setReachable } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { basicInstance } from '@/api/clients';
import type { RegionFeature } from '@/map/geo/camera';
import { updateSearchConfig } from '@/map/search/searchConfigSlice';
import type { MapProps } from '@/map/view';
import { ToastProvider } from '@/navigation/toast/ToastProvider';
import { updateModelsById } from '@/store/models/modelActions';
import { EditCampgroundStack } from './EditCampgroundStack';

let mockMap: MapProps;
jest.mock('@/map/view', () => ({
  Map(props: MapProps) {
    mockMap = props;
    return null;
  },
  CampgroundShapeSource: () => null,
}));

let mockDrawn: (string | undefined)[] = [];
jest.mock('@/components/form/useForm', () => {
  const actual = jest.requireActual('@/components/form/useForm');
  const note = (name: string) => (id?: string) => {
    mockDrawn.push(id);
    return actual[name](id);
  };
  return { ...actual, useForm: note('useForm'), useFormValue: note('useFormValue') };
});

const Stack = createNativeStackNavigator<ParamListBase>();
const place = {
  id: '7',
  type: 'campgrounds',
  name: 'Elk Flat',
  latitude: 44.1234567,
  longitude: -121.5,
  region: 'OR',
  seasonStart: '2024-05-01T00:00:00Z',
  tent: true,
};
const filters = [
  { id: 'access', options: [{ value: 'drive-in' }] },
  { id: 'features', options: Array.from({ length: 30 }, (_, index) => ({ value: `feature${index}` })) },
];

/** The states that the map provider names, one a request. */
let lookups: { url?: string; answer(code: string): Promise<void> }[];

beforeEach(() => {
  jest.useFakeTimers();
  // The library dislikes that the stack and its screen share a name.
  jest.spyOn(console, 'warn').mockImplementation();
  lookups = [];
  basicInstance.defaults.adapter = (config) =>
    new Promise((resolve) => {
      const answer = (code: string) => {
        const data = { features: [{ properties: { short_code: `US-${code}` } }] };
        resolve({ data, status: 200, statusText: '', headers: {}, config });
        return act(flush);
      };
      lookups.push({ url: config.url, answer });
    });
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
const move = (center: [number, number]) =>
  act(() => mockMap.onRegionDidChange?.({ geometry: { coordinates: center } } as unknown as RegionFeature));

async function openForm(campground?: object) {
  const { api, store } = connectFakeApi();
  api.resources.set('7', { id: '7', path: 'campgrounds', attributes: {} });
  store.dispatch(
    updateModelsById({
      campgrounds: { 7: place },
      users: { 1: { id: '1', type: 'users', name: 'Ann', camperType: ['tent'] } },
    }),
  );
  store.dispatch(
    updateSearchConfig({
      searchFilterConfig: { filtersPanel: filters.map(({ id }) => ({ id, type: 'search-filters' })) },
      searchFilters: filters,
    } as never),
  );
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <SafeAreaProvider
        initialMetrics={{
          frame: { x: 0, y: 0, width: 375, height: 667 },
          insets: { top: 0, right: 0, bottom: 0, left: 0 },
        }}
      >
        <ToastProvider>
          <NavigationContainer ref={container}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Home">{() => null}</Stack.Screen>
              <Stack.Screen name="Edit" component={EditCampgroundStack} />
              <Stack.Screen name="MainCampgroundDetails">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </ToastProvider>
      </SafeAreaProvider>
    </Provider>,
  );
  act(() => container.navigate('Edit', { campground }));
  await act(() => api.answerAll());
  api.requests = [];
  const save = async () => {
    // Touchables leave out a second press right after the first.
    await wait(1000);
    fireEvent.click(screen.getByText('Save'));
    return act(flush);
  };
  const isOpen = () => container.getCurrentRoute()?.name === 'EditCampground';
  return { api, store, save, isOpen };
}

const THANKS = /^Thanks! Our team/;

test('a key press draws only the field that it changes', async () => {
  await openForm(place);
  screen.getByText('Feature 29');
  mockDrawn = [];
  type('Campground Name', 'Elk Flats');
  expect(new Set(mockDrawn)).toEqual(new Set(['name']));
});

test('an edit sends what was changed; a stored season that the fields can’t show stays', async () => {
  const { api, save, isOpen } = await openForm(place);
  type('Campground Name', 'Elk Flats');
  await save();
  await act(() => api.answerAll());
  expect(api.requests).toEqual(['PATCH campgrounds/7']);
  expect(api.resources.get('7')?.attributes).toEqual({ name: 'Elk Flats', seasonEnd: '' });
  expect(isOpen()).toBe(false);
  await wait(400);
  screen.getByText(THANKS);
});

describe('a problem and an edit in one save', () => {
  const open = async () => {
    const form = await openForm(place);
    type('Website', 'https://elk.example.com');
    fireEvent.click(screen.getByText('This campground is closed'));
    return form;
  };

  test.each([
    [422, ['POST flags'], 'Your report wasn’t sent. Try again.'],
    [
      500,
      ['POST flags', 'PATCH campgrounds/7'],
      /^Your report wasn’t sent\..* Your other changes are saved\.$/,
    ],
  ])('nobody is thanked for a report that was answered with %s', async (status, requests, text) => {
    const { api, save, isOpen } = await open();
    api.nextStatus = status;
    await save();
    await act(() => api.answerAll());
    expect(api.requests).toEqual(requests);
    expect(isOpen()).toBe(true);
    screen.getByText(text);

    api.requests = [];
    await save();
    await act(() => api.answerAll());
    expect(api.requests).toEqual(['POST flags', 'PATCH campgrounds/7']);
    expect(isOpen()).toBe(false);
  });

  test('a refused report can be taken back, and the edit goes out alone', async () => {
    const { api, save, isOpen } = await open();
    api.nextStatus = 422;
    await save();
    await act(() => api.answerAll());
    api.requests = [];
    fireEvent.click(screen.getByText('This campground is closed'));
    await save();
    await act(() => api.answerAll());
    expect(api.requests).toEqual(['PATCH campgrounds/7']);
    expect(isOpen()).toBe(false);
  });

  test('a report that has arrived is not sent again when the edit is refused', async () => {
    const { api, save, isOpen } = await open();
    await save();
    api.receive(api.exchanges[0]);
    api.exchanges[0].settle();
    await act(flush);
    api.nextStatus = 422;
    await act(() => api.answerAll());
    screen.getByText('Try again.');
    await save();
    await act(() => api.answerAll());
    expect(api.requests).toEqual(['POST flags', 'PATCH campgrounds/7', 'PATCH campgrounds/7']);
    expect(isOpen()).toBe(false);
  });

  test('offline the edit waits, and the form stays for the report', async () => {
    const { api, store, save, isOpen } = await open();
    act(() => void setReachable(store, false));
    await save();
    expect(store.getState().models.modelsById.campgrounds?.[7]).toMatchObject({ pendingSave: true });
    expect(isOpen()).toBe(true);
    screen.getByText('Your report wasn’t sent. You’re offline. Your other changes are saved.');
    expect(api.requests).toEqual([]);
  });
});

test.each([
  [401, /^Something went wrong/],
  [422, 'Try again.'],
  [500, 'Refused'],
  [undefined, undefined],
])('a new campground answered with %s: the form stays open and says %s', async (status, reason) => {
  const { api, save, isOpen } = await openForm({
    name: 'Elk Flat',
    region: 'OR',
    latitude: 44,
    longitude: -121,
  });
  expect(screen.queryByText('Report a Problem')).toBeNull();
  api.nextStatus = status;
  await save();
  // A second press while the first is under way.
  await save();
  await act(() => api.answerAll());
  expect(api.requests.filter((request) => request === 'POST campgrounds')).toHaveLength(1);
  expect(isOpen()).toBe(reason !== undefined);
  if (reason) screen.getByText(reason);
});

test('offline an edit that can’t be kept here says so', async () => {
  const { store, save, isOpen } = await openForm({ ...place, id: '8' });
  act(() => void setReachable(store, false));
  await save();
  screen.getByText('no network connection');
  expect(isOpen()).toBe(true);
});

describe('the point', () => {
  const getPoint = () =>
    ['Latitude', 'Longitude'].map((label) => (screen.getByLabelText(label) as HTMLInputElement).value);

  test('follows the map once it is unlocked, but not a map that has not moved', async () => {
    await openForm(place);
    // A phone may open it on the equator.
    move([-121.5, 0]);
    move([-121.5, 44.1234567]);
    expect(getPoint()).toEqual(['44.1234567', '-121.5']);
    // Neither can the arrow keys move it yet.
    expect(mockMap.scrollEnabled).toBe(false);
    fireEvent.click(screen.getByText('Edit Map'));
    type('Latitude', '45');
    move([-121.5, 44.1234567]);
    expect(getPoint()).toEqual(['45', '-121.5']);
    move([-121.5, 44.2]);
    expect(getPoint()).toEqual(['44.200000', '-121.5']);
  });

  test('names the state once it rests; late answers and states chosen meanwhile are let be', async () => {
    await openForm(place);
    const shows = (state: string) => screen.getByLabelText(`State, ${state}`);
    await wait(2000);
    type('Latitude', '-');
    await wait(3000);
    expect(lookups).toEqual([]);

    type('Latitude', '47');
    await wait(2500);
    type('Latitude', '36');
    await wait(2500);
    expect(lookups.map(({ url }) => url?.split('/').at(-1))).toEqual(['-121.5,47.json', '-121.5,36.json']);
    await lookups[1].answer('CA');
    await lookups[0].answer('WA');
    shows('California');
    // Only another point asks again, so a state chosen by hand stays.
    await wait(3000);
    expect(lookups).toHaveLength(2);
  });
});
