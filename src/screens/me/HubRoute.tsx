import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { type ReactNode, useMemo } from 'react';

type Nested = { params?: { params?: object } } | undefined;

/** Until the benefits hub is a route of its own, its sections find the hub's parameters here. */
export function HubRoute({ children }: { children: ReactNode }) {
  const route = useRoute();
  const params = (route.params as Nested)?.params?.params;
  const hub = useMemo(() => ({ ...route, name: 'OrvoBenefits', params }), [route, params]);
  return <NavigationRouteContext.Provider value={hub}>{children}</NavigationRouteContext.Provider>;
}
