import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createTestStore } from '@/actions/testing/createTestStore';
import { MarketingService } from '@/marketing/MarketingService';
import { fullScreenDisplays } from '@/marketing/service/fullScreenDisplays';
import type { MarketingPageContent } from '@/marketing/types';
import { NavigationService } from '@/navigation/NavigationService';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateModelsById } from '@/store/models/modelActions';
import { MarketingStack } from './MarketingStack';

const Stack = createNativeStackNavigator<ParamListBase>();
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 20, right: 0, bottom: 0, left: 0 },
};

const page = (text: string, more: MarketingPageContent = {}): MarketingPageContent => ({
  items: [{ component: 'text', config: { text } }],
  ...more,
});

const Tabs = () => (
  <Stack.Navigator>
    <Stack.Screen name="Map">{() => null}</Stack.Screen>
    <Stack.Screen name="FindPlace">{() => null}</Stack.Screen>
  </Stack.Navigator>
);

async function start() {
  const container = createNavigationContainerRef<ParamListBase>();
  const store = createTestStore();
  store.dispatch(
    updateModelsById({ users: { 1: { id: '1', type: 'users', name: 'Ann', camperType: 'rv' } } }),
  );
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer ref={container} navigationInChildEnabled>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Root" component={Tabs} />
            <Stack.Screen name="Marketing" component={MarketingStack} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  NavigationService.setContainer(container.current as never);
  const go = async (params: object) => {
    act(() => container.dispatch(CommonActions.navigate('Marketing', params)));
    await act(async () => {});
  };
  const getDepths = () => {
    const { routes } = container.getRootState() ?? { routes: [] };
    return [routes.length, routes.at(-1)?.state?.routes.length];
  };
  return { container, go, getDepths };
}

const events = jest.spyOn(AnalyticsService, 'event').mockImplementation();
const getMarketingEvents = () => events.mock.calls.filter(([name]) => name.startsWith('marketing'));
const getPageContent = jest.spyOn(MarketingService, 'getPageContent');

beforeEach(() => {
  events.mockClear();
  getPageContent.mockReset();
});

test.each([
  ['on its screen', { screen: 'Marketing', params: { pageID: 'tour', source: 'test', place: 'Bend' } }],
  ['on the route itself', { pageID: 'tour', source: 'test', params: { place: 'Bend' } }],
])('a page opened by its id %s reports its view once and shows with the given values', async (_, params) => {
  const metadata = { pageID: 'tour', audience: 'orvoUser' } as const;
  getPageContent.mockResolvedValue(
    page('Near {{ place }}', { metadata, params: { place: 'Home', experiment: { id: 3 } } }),
  );
  const { go, container } = await start();
  await go(params);
  await screen.findByText('Near Bend');
  const view = {
    ...metadata,
    source: 'test',
    navigationParams: '{"place":"Bend"}',
    experiment: { id: 3 },
  };
  expect(getMarketingEvents().map(([name, params]) => [name, { ...params }])).toEqual(
    ['marketing_screen_view', 'marketing_page_view', 'marketing_screen_view_tour'].map((name) => [
      name,
      expect.objectContaining(view),
    ]),
  );
  await act(async () => container.setParams({ place: 'Bend' }));
  expect(getMarketingEvents()).toHaveLength(3);

  MarketingService.marketingPageHasShown = 'tour';
  await act(async () => container.goBack());
  expect(MarketingService.marketingPageHasShown).toBeUndefined();
});

test('a second page of the service takes the place of the first', async () => {
  const { container, getDepths } = await start();
  const show = (name: string, text: string) =>
    act(async () => {
      MarketingService.marketingPageHasShown = text;
      const metadata = { pageID: text, audience: 'orvoUser' } as const;
      fullScreenDisplays[name].setContent(page(text, { metadata }));
    });
  await show('fullScreen', 'First');
  await screen.findByText('First');
  await show('fullScreen', 'Second');
  await screen.findByText('Second');
  expect(screen.queryByText('First')).toBeNull();
  expect(getDepths()).toEqual([2, 1]);
  expect(MarketingService.marketingPageHasShown).toBe('Second');
  await show('fullScreenWithAuth', 'For members');
  await screen.findByText('For members');
  await act(async () => container.goBack());
  expect(MarketingService.marketingPageHasShown).toBeUndefined();
  expect(getMarketingEvents()).toEqual([]);
});

test('a page that is not there leaves an empty screen, and its view counts', async () => {
  getPageContent.mockResolvedValue(undefined);
  const { go } = await start();
  await go({ pageID: 'gone' });
  expect(getMarketingEvents()).toHaveLength(3);
});

test('who already has an account gets the page behind the forced sign-up at once', async () => {
  getPageContent.mockResolvedValue(page('Welcome aboard'));
  const { go, container } = await start();
  await go({ screen: 'ForcedSignIn', params: { orvoPageID: 'welcome' } });
  await screen.findByText('Welcome aboard');
  expect(getPageContent).toHaveBeenCalledWith('welcome');
  await go({ screen: 'ForcedAuthActions', params: { orvoPageID: undefined } });
  expect(container.getCurrentRoute()?.name).toBe('Map');
});

test.each(['push', 'replace'])(
  '%s to a screen that only a tab has goes there for all to see',
  async (action) => {
    const { go, container } = await start();
    const config = { action, actionConfig: { screen: 'FindPlace', params: { id: 'search' } } };
    const items = [{ component: 'action', config, content: page('Find a place') }];
    await go({ screen: 'Marketing', params: { content: { items } } });
    await act(async () => void fireEvent.click(screen.getByText('Find a place')));
    expect(container.getCurrentRoute()).toMatchObject({ name: 'FindPlace', params: { id: 'search' } });
  },
);

test('another document on the same screen starts with its own values', async () => {
  const { go, container } = await start();
  const content = (place: string) => page('Near {{ place }}', { params: { place } });
  await go({ screen: 'Marketing', params: { content: content('Bend') } });
  await act(async () => container.setParams({ content: content('Sisters') }));
  expect(screen.getByText('Near Sisters')).toBeTruthy();
});
