import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';
import type { User, UserLevel } from '@/store/models/resources';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The stack about a user, and its first page. The own lists open in it without a user. */
    Profile: { userId?: string };
    Badges: { isCurrentUser?: boolean };
    Levels: { user?: Partial<User> };
    LevelsInfo: { levels?: UserLevel[] };
  }
}

export const profileRoutes = defineRoutes({
  Profile: {
    title: 'Profile',
    component: lazyComponent(() => import('./ProfileStack'), 'ProfileStack'),
    options: noHeader,
    opensAnew: true,
  },
  Badges: {
    title: 'Badges',
    component: lazyComponent(() => import('./levels/BadgesScreen'), 'BadgesScreen'),
  },
  Levels: { title: 'Level', component: lazyComponent(() => import('./levels/Levels'), 'Levels') },
  LevelsInfo: {
    title: 'Become a Legend',
    component: lazyComponent(() => import('./levels/LevelsInfo'), 'LevelsInfo'),
  },
});
