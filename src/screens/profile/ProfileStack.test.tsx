import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react';
import { connectFakeApi } from '@/actions/testing/createTestStore';
import { renderKit } from '@/components/testing/renderKit';
import { registerRoutes } from '@/navigation/routes';
import { stackProps } from '@/navigation/stackProps';
import { updateModelsById } from '@/store/models/modelActions';
import { ProfileStack } from './ProfileStack';
import { profileRoutes } from './routes';
import { useUser } from './useUser';

jest.mock('./page/User', () => ({ User: () => null }));

const Stack = createNativeStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();

const useName = () => useUser().name ?? 'nobody';
const Badges = () => `Badges of ${useName()}`;
const Lists = () => `Lists of ${useName()}`;

// The library warns of a page with the name of its stack, which is meant here.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

function open(params: object) {
  connectFakeApi();
  registerRoutes(profileRoutes, {
    Badges: { title: '', component: Badges },
    Lists: { title: '', component: Lists },
  });
  const { store } = renderKit(
    <NavigationContainer ref={container}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="Profile" component={ProfileStack} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const users = { 7: { id: '7', type: 'users', name: 'Ann' }, 8: { id: '8', type: 'users', name: 'Ben' } };
  act(() => void store.dispatch(updateModelsById({ users })));
}

const go = (name: string, params?: object) => act(async () => container.navigate(name, params));

test('somebody opened from a profile has a profile of their own, and going back leads to the first one', async () => {
  open({ userId: '7' });
  await go('Profile', { userId: '8' });
  await go('Badges');
  expect(screen.getByText('Badges of Ben')).toBeTruthy();
  await act(async () => container.goBack());
  await act(async () => container.goBack());
  await go('Badges');
  expect(screen.getByText('Badges of Ann')).toBeTruthy();
});

test('the own lists open in the stack without a user', () => {
  open({ screen: 'Lists', params: { userId: '7' } });
  expect(screen.getByText('Lists of nobody')).toBeTruthy();
  expect(container.canGoBack()).toBe(false);
});
