import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { RouteName } from './RouteParams';

/** The path of a route in links, and those of the screens behind it. */
export type LinkPath =
  | string
  | {
      path?: string;
      exact?: boolean;
      alias?: string[];
      parse?: Record<string, (text: string) => unknown>;
      initialRouteName?: string;
      screens?: LinkPaths;
    };
export interface LinkPaths {
  [routeName: string]: LinkPath;
}

export interface Route {
  name: RouteName;
  /** Shown with a way back for as long as the route has no screen of its own. */
  title: string;
  component?: ComponentType<never>;
  options?: NativeStackNavigationOptions;
  link?: LinkPath;
  /** Going to it opens another one, though one of the same name lies below. */
  opensAnew?: boolean;
  /** What differs where the route is a modal. */
  modal?: Pick<Route, 'component' | 'options' | 'link'>;
}

type Rows<Name extends RouteName> = Record<Name, Omit<Route, 'name'>>;

const routes = new Map<string, Route>();

/** The app's own root hands over the routes of every family. Navigators then ask for them by name. */
export function registerRoutes(...families: Partial<Rows<RouteName>>[]) {
  for (const family of families) {
    for (const [name, row] of Object.entries(family)) routes.set(name, { ...row, name: name as RouteName });
  }
}

/** A navigator drawn by itself, as in a test, has plain screens for what was not registered. */
export const getRoute = (name: RouteName): Route => routes.get(name) ?? { name, title: name };

export const getModalRoute = (name: RouteName): Route => ({ ...getRoute(name), ...getRoute(name).modal });

export const opensAnew = (name: string) => routes.get(name)?.opensAnew === true;

/** Helps a family write its table: names are checked, and rows keep their types. */
export const defineRoutes = <Name extends RouteName>(rows: Rows<Name>) => rows;

export const noHeader: NativeStackNavigationOptions = { headerShown: false };
