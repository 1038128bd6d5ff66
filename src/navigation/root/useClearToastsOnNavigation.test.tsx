import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { lazy, Suspense } from 'react';
import { Text } from 'react-native';
import { resolver } from '@/utils/resolver';
import { ToastProvider, useToast } from '../toast/ToastProvider';
import { useClearToastsOnNavigation } from './useClearToastsOnNavigation';

const Outer = createNativeStackNavigator<ParamListBase>();
const Inner = createNativeStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();

const Page = () => (
  <Inner.Navigator>
    <Inner.Screen name="Details">{() => null}</Inner.Screen>
    <Inner.Screen name="Photos">{() => null}</Inner.Screen>
  </Inner.Navigator>
);
const loading = resolver<{ default: typeof Page }>();
const LazyPage = lazy(() => Promise.resolve(loading));

let toast: ReturnType<typeof useToast>;
function Root() {
  toast = useToast();
  useClearToastsOnNavigation(container);
  return null;
}

test('a toast goes with the screen it rose on, and outlasts the loading of that screen', async () => {
  render(
    <ToastProvider>
      <NavigationContainer ref={container}>
        <Root />
        <Outer.Navigator screenLayout={({ children }) => <Suspense>{children}</Suspense>}>
          <Outer.Screen name="Home">{() => null}</Outer.Screen>
          <Outer.Screen name="Page" component={LazyPage} />
        </Outer.Navigator>
      </NavigationContainer>
    </ToastProvider>,
  );
  act(() => container.navigate('Page'));
  act(() => toast.queueToast({ renderToast: () => <Text>Thanks</Text> }));
  await act(async () => loading.resolve({ default: Page }));
  expect(container.getCurrentRoute()?.name).toBe('Details');
  screen.getByText('Thanks');
  act(() => container.navigate('Page', { screen: 'Photos' }));
  expect(screen.queryByText('Thanks')).toBeNull();
});
