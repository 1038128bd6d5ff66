import { toImpersonal } from '@/utils/reportable';
import { startCase } from '@/utils/words';

export interface TrackedRoute {
  name: string;
  params?: object;
}

/** The fields by which both blanket events name the screen. */
export function buildRouteParams(route?: TrackedRoute) {
  if (!route) return {};
  return {
    screenName: startCase(route.name),
    ...(route.params && { routeParams: JSON.stringify(toImpersonal(route.params)) }),
    routePath: route.name,
  };
}
