/*
 * Registers the help screen, loaded lazily, and adds its name to the parameter types that
 * navigation is checked against.
 */
import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GetHelpScreen: object;
  }
}

export const helpRoutes = defineRoutes({
  GetHelpScreen: {
    title: 'Get Help',
    component: lazyComponent(() => import('./GetHelpScreen'), 'GetHelpScreen'),
  },
});
