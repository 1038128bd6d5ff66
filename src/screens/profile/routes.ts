import { defineRoutes, noHeader } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Profile: { userId?: string };
  }
}

export const profileRoutes = defineRoutes({
  Profile: { title: 'Profile', options: noHeader, opensAnew: true },
});
