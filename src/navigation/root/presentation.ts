import { FULL_SCREEN_MODALS } from '../constants';

interface OpenedRoute {
  name: string;
  params?: object;
}

/** Modal screens rise as a form sheet on phones, but for the few that fill the screen; tablets fill it always. */
export function getModalPresentation(route: OpenedRoute, isTablet: boolean) {
  const screen = (route.params as { screen?: string } | undefined)?.screen ?? route.name;
  return isTablet || FULL_SCREEN_MODALS.includes(screen) ? 'fullScreenModal' : 'formSheet';
}
