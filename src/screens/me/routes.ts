import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes } from '@/navigation/routes';
import { MeStack } from './MeStack';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The Profile tab, the screen in it, and the user's own profile among the top tabs: see `inMe`. */
    Me: object;
    MeTabs: object;
    OrvoBenefits: { scrollTo?: string };
    Account: object;
    /** The benefits for who is signed out. */
    OrvoTools: { scrollTo?: string };
    OrvoMembershipCard: object;
    DeleteAccount: object;
  }
}

export const meRoutes = defineRoutes({
  Me: {
    title: 'Profile',
    component: MeStack,
    link: {
      path: 'me',
      initialRouteName: 'Me',
      screens: {
        Me: {
          initialRouteName: 'MeTabs',
          screens: {
            MeTabs: {
              screens: {
                Account: { path: 'settings', exact: true },
                Me: { path: 'me/profile', exact: true },
                OrvoBenefits: { path: 'orvo', exact: true },
              },
            },
            OrvoTools: { path: 'me', exact: true },
            OfflineAreas: { path: 'orvo/map-downloads', exact: true },
          },
        },
        GetHelpScreen: { path: 'me/help', exact: true },
      },
    },
  },
  OrvoMembershipCard: {
    title: 'ORVO Membership Card',
    component: lazyComponent(() => import('./membership/OrvoMembershipCard'), 'OrvoMembershipCard'),
  },
  DeleteAccount: {
    title: 'Delete Account',
    component: lazyComponent(() => import('./account/DeleteAccountScreen'), 'DeleteAccountScreen'),
  },
});
