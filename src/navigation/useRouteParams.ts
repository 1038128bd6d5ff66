import { useRoute } from '@react-navigation/native';
import type { RouteName, RouteParams } from './RouteParams';

/** The parameters of the screen's route: `useRouteParams<'EditProfile'>()`. A link may have left out any of them. */
export const useRouteParams = <Name extends RouteName>() =>
  (useRoute().params ?? {}) as Partial<RouteParams[Name]>;
