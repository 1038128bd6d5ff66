import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type RefObject, useCallback, useRef } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { routeChangeEvent } from '@/services/analytics/eventNames';
import { toImpersonal } from '@/utils/reportable';
import { snakeCase } from '@/utils/words';

/** Gives a function that reports the focused route when it is another than last time. */
export function useRouteChangeEvent(container: RefObject<NavigationContainerRef<ParamListBase> | null>) {
  const lastSent = useRef('');
  return useCallback(() => {
    const route = container.current?.getCurrentRoute();
    const name = snakeCase(route?.name ?? '');
    if (name === lastSent.current) return;
    AnalyticsService.event(routeChangeEvent, {
      screen_name: name,
      screen_class: name,
      ...(route?.params && { params: toImpersonal(route.params) }),
    });
    if (name) lastSent.current = name;
  }, [container]);
}
