/*
 * Gives a control the function that reports a press on it as the blanket click event. The event
 * joins the fields of the current screen with a label drawn from the control's children, and the
 * function changes only when the route does.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useCallback, useContext } from 'react';
import { AnalyticsService } from '../AnalyticsService';
import { blanketAppClick } from '../eventNames';
import { getClickLabel } from './clickLabel';
import { buildRouteParams, type TrackedRoute } from './routeParams';

/** The screen's route, or nothing outside a navigator, where the library's own hook fails. */
const useSafeReactRoute = (): TrackedRoute | undefined => useContext(NavigationRouteContext);

interface Click {
  children?: ReactNode;
  eventData?: Record<string, unknown>;
}

export function useBlanketClickTracking() {
  const route = useSafeReactRoute();

  const sendBlanketClickEvent = useCallback(
    ({ children, eventData }: Click) => {
      const clickLabel = getClickLabel(children);
      // An empty label is left out, whereas clickType is always sent: an explicit clickType first,
      // then the control, else null.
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
