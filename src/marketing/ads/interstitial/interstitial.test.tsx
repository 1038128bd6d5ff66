import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { Text, View } from '@/components';
import { renderKit } from '@/components/testing/renderKit';
import { BannerAdView, type BannerAdViewProps } from '@/platform/googleAds';
import { RemoteConfigService } from '@/services/remoteConfig';
import { useAdProtectedFeature } from '../useAdProtectedFeature';
import { InterstitialScreenStack } from './InterstitialScreenStack';

jest.mock('@/platform/googleAds', () => ({ BannerAdView: jest.fn() }));

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const getRouteNames = () => navigation.getRootState()?.routes.map(({ name }) => name) ?? [];

let request: BannerAdViewProps;
let config: object;

function List() {
  const { navigateWithAd } = useAdProtectedFeature();
  const open = () =>
    navigateWithAd({ routeName: 'MainCampgroundDetails', routeParams: { campgroundId: '8' } });
  return <Text.Body onPress={open}>Open</Text.Body>;
}

async function draw(remote: object) {
  config = { enabled: true, ...remote };
  const { store } = renderKit(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Root" component={List} />
        <Stack.Screen name="InterstitialAd" component={InterstitialScreenStack} />
        <Stack.Screen name="MainCampgroundDetails" component={View} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await pass(10);
  return store;
}

async function openPlace() {
  fireEvent.click(screen.getByText('Open'));
  await pass(0);
}

const getClose = () => screen.queryByLabelText('Close');

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(RemoteConfigService, 'getRemoteValue').mockImplementation(() => config as never);
  jest.mocked(BannerAdView).mockImplementation((props) => {
    request = props;
    return null;
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('an ad stands before every second place, and closing it leads there', async () => {
  const store = await draw({ frequency: 2 });
  const shown: string[][] = [];
  for (let visit = 0; visit < 3; visit++) {
    await openPlace();
    shown.push(getRouteNames());
    if (getRouteNames().includes('InterstitialAd')) {
      await pass(3000);
      fireEvent.click(getClose() as HTMLElement);
      await pass(10);
    }
    expect(getRouteNames()).toEqual(['Root', 'MainCampgroundDetails']);
    expect(navigation.getCurrentRoute()?.params).toEqual({ campgroundId: '8' });
    act(() => navigation.goBack());
    await pass(1000);
  }
  expect(shown.map(([, name]) => name)).toEqual([
    'InterstitialAd',
    'MainCampgroundDetails',
    'InterstitialAd',
  ]);
  const { adProtectedNavigationAttempts, screenViews } = store.getState().uiPersisted;
  expect([adProtectedNavigationAttempts, screenViews]).toEqual([
    { InterstitialAd: 3 },
    { InterstitialAd: 2 },
  ]);
});

const pictureOnly = {
  fallbackAdConfig: {
    enabled: true,
    forceShowFallback: true,
    imageConfig: { MEDIUM_RECTANGLE: { imageUrls: { a: 'ads/a.png' } } },
  },
};

test.each<[string, object, () => void, number]>([
  ['a second after the ad has come', {}, () => request.onLoaded({ width: 300, height: 250 }), 1800],
  ['at once when none comes', {}, () => request.onFailed(new Error('no fill')), 800],
  ['at the time-out', {}, () => {}, 3000],
  ['at the time-out though a picture stands in from the start', pictureOnly, () => {}, 3000],
])('it can be closed %s', async (_, remote, answer, ms) => {
  await draw(remote);
  await openPlace();
  const openedAt = Date.now();
  await pass(800);
  expect(getClose()).toBeNull();
  act(answer);
  while (!getClose()) await pass(100);
  expect(Date.now() - openedAt).toBe(ms);
});
