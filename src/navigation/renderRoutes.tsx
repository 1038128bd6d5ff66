import type { ParamListBase } from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { PlainScreen } from './PlainScreen';
import type { RouteName } from './RouteParams';
import { getRoute, type Route } from './routes';

type Screen = ReturnType<typeof createNativeStackNavigator<ParamListBase>>['Screen'];
type Options =
  NativeStackNavigationOptions | ((props: { route: OpenedRoute }) => NativeStackNavigationOptions);

interface OpenedRoute {
  name: string;
  params?: object;
}

/**
 * Draws routes as the screens of a navigator: `renderRoutes(Stack.Screen, ['CampgroundDetails', 'Profile'])`. Asking by
 * name lets stacks hold each other's screens without importing them.
 */
export function renderRoutes(
  Screen: Screen,
  routes: (RouteName | Route)[],
  liveOptions: Partial<Record<RouteName, Options>> = {},
) {
  return routes.map((entry) => {
    const { name, title, component, options } = typeof entry === 'string' ? getRoute(entry) : entry;
    const props = { name, options: liveOptions[name] ?? options };
    return component ? (
      <Screen key={name} {...props} component={component as ComponentType} />
    ) : (
      <Screen key={name} {...props}>
        {() => <PlainScreen title={title} />}
      </Screen>
    );
  });
}
