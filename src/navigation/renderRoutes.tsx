import type { ParamListBase } from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { PlainScreen } from './PlainScreen';
import type { RouteDefinition } from './root/routes';

type Screen = ReturnType<typeof createNativeStackNavigator<ParamListBase>>['Screen'];
type Options =
  NativeStackNavigationOptions | ((props: { route: OpenedRoute }) => NativeStackNavigationOptions);

interface OpenedRoute {
  name: string;
  params?: object;
}

/** Draws a route table as screens: each with its own component, or as a plain screen while it has none. */
export function renderRoutes(
  Screen: Screen,
  routes: RouteDefinition[],
  components: Record<string, ComponentType<never>>,
  liveOptions: Record<string, Options> = {},
) {
  return routes.map(({ name, title, options }) => {
    const props = { name, options: liveOptions[name] ?? options };
    const component = components[name] as ComponentType | undefined;
    return component ? (
      <Screen key={name} {...props} component={component} />
    ) : (
      <Screen key={name} {...props}>
        {() => <PlainScreen title={title} />}
      </Screen>
    );
  });
}
