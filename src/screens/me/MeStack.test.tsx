import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react';
import { session } from '@/actions/testing/createTestStore';
import { renderKit } from '@/components/testing/renderKit';
import { inMe, inMeTabs } from '@/navigation/mePages';
import type { ParamsFor } from '@/navigation/RouteParams';
import { setSession } from '@/store/session/sessionSlice';
import { MeStack } from './MeStack';

// What the screens show does not count here.
jest.mock('./hub/OrvoTools', () => ({ OrvoTools: () => null }));
jest.mock('./account/ProfileAccount', () => ({ ProfileAccount: () => null }));
jest.mock('../profile/page/User', () => ({ User: () => null }));
jest.mock('../profile/page/UserHeader', () => ({ UserHeader: () => null }));

const Root = createNativeStackNavigator<ParamListBase>();
const Tabs = createBottomTabNavigator<ParamListBase>();

const RootTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Search">{() => null}</Tabs.Screen>
    <Tabs.Screen name="Me" component={MeStack} />
  </Tabs.Navigator>
);

async function renderTab() {
  const container = createNavigationContainerRef<ParamListBase>();
  const { store } = renderKit(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <Root.Navigator>
        <Root.Screen name="Root" component={RootTabs} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const open = async (params: ParamsFor<'Root'>) => {
    await act(async () => container.navigate('Root', params));
    return container.getCurrentRoute()?.name;
  };
  const signIn = (isSignedIn = true) =>
    act(async () => void store.dispatch(setSession(isSignedIn ? session : null)));
  return { container, open, signIn };
}

test('every screen of the tab is reached from every other, though three levels of it have one name', async () => {
  const { container, open, signIn } = await renderTab();
  await signIn();
  expect(await open(inMeTabs({ screen: 'Account' }))).toBe('Account');
  expect(await open(inMe({ screen: 'DeleteAccount' }))).toBe('DeleteAccount');
  expect(await open(inMeTabs({ screen: 'Me' }))).toBe('Me');
  expect(await open({ screen: 'Me', params: { screen: 'GetHelpScreen' } })).toBe('GetHelpScreen');
  expect(await open(inMeTabs({ screen: 'OrvoBenefits', params: { scrollTo: 'mapDownloads' } }))).toBe(
    'OrvoBenefits',
  );
  expect(container.getCurrentRoute()?.params).toEqual({ scrollTo: 'mapDownloads' });
});

test('who is signed out finds the benefits alone, wherever a link leads', async () => {
  const { container, open, signIn } = await renderTab();
  expect(await open(inMeTabs({ screen: 'Account' }))).toBe('OrvoTools');
  await signIn();
  expect(container.getCurrentRoute()?.name).toBe('OrvoBenefits');
  expect(screen.getByRole('tab', { name: 'ORVO Benefits', selected: true })).toBeTruthy();
  await signIn(false);
  expect(container.getCurrentRoute()?.name).toBe('OrvoTools');
});
