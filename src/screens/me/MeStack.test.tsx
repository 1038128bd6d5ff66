import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { MeStack } from './MeStack';

// What the screens show does not count here.
jest.mock('./MeScreen', () => ({ MeScreen: () => null }));

const Tabs = createBottomTabNavigator<ParamListBase>();

test('a screen of the tab is reached by the name of the tab, also from inside', async () => {
  const container = createNavigationContainerRef<ParamListBase>();
  renderKit(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <Tabs.Navigator>
        <Tabs.Screen name="Me" component={MeStack} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  await act(async () => container.navigate('Me', { screen: 'GetHelpScreen' }));
  expect(container.getCurrentRoute()?.name).toBe('GetHelpScreen');
});
