import { type ReactNode, useCallback } from 'react';
import { AnalyticsService } from '../AnalyticsService';
import { blanketAppClick } from '../eventNames';
import { getClickLabel } from './clickLabel';
import { buildRouteParams } from './routeParams';
import { useSafeReactRoute } from './useSafeReactRoute';

interface Click {
  children?: ReactNode;
  eventData?: Record<string, unknown>;
}

export function useBlanketClickTracking() {
  const route = useSafeReactRoute();

  const sendBlanketClickEvent = useCallback(
    ({ children, eventData }: Click) => {
      const clickLabel = getClickLabel(children);
      AnalyticsService.event(blanketAppClick, {
        ...buildRouteParams(route),
        ...(clickLabel && { clickLabel }),
        clickType: eventData?.clickType ?? eventData?.control ?? null,
      });
    },
    [route],
  );

  return { sendBlanketClickEvent };
}
