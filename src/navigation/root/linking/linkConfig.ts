import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import type { RouteName } from '@/navigation/RouteParams';
import { getModalRoute, getRoute, type LinkPaths, type Route } from '@/navigation/routes';
import { modalRoutes, rootRoutes, tabRoutes } from '../stacks';
import '../routes';

const getLinks = (names: RouteName[], find: (name: RouteName) => Route): LinkPaths =>
  Object.fromEntries(names.map(find).flatMap(({ name, link }) => (link ? [[name, link]] : [])));

/** The route that each app path opens. */
export const NAVIGATION_LINKING_CONFIG = {
  initialRouteName: 'Root',
  screens: {
    ...getLinks(rootRoutes, getRoute),
    NativeStack: { screens: getLinks(modalRoutes, getModalRoute) },
    Root: { screens: getLinks(tabRoutes, getRoute) },
  },
} as unknown as NonNullable<LinkingOptions<ParamListBase>['config']>;
