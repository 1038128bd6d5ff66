import { defineRoutes } from '@/navigation/routes';
import { MeStack } from './MeStack';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The tab, and screens within it. */
    Me: object;
    /** The tab's first screen. Under the tab's own name it would take what is meant for the tab. */
    MeHome: object;
    MeTabs: object;
    OrvoBenefits: { scrollTo?: string };
    Account: object;
    DeleteAccount: object;
  }
}

export const meRoutes = defineRoutes({
  Me: {
    title: 'Profile',
    component: MeStack,
    link: {
      path: 'me',
      initialRouteName: 'MeHome',
      screens: {
        MeHome: {
          initialRouteName: 'MeTabs',
          screens: {
            MeTabs: {
              screens: {
                Account: { path: 'settings', exact: true },
                OrvoBenefits: { path: 'orvo', exact: true },
              },
            },
          },
        },
        OfflineAreas: { path: 'orvo/map-downloads', exact: true },
      },
    },
  },
  MeHome: { title: 'Profile' },
  MeTabs: { title: 'Profile' },
  OrvoBenefits: { title: 'ORVO Benefits' },
  Account: { title: 'Account' },
  DeleteAccount: { title: 'Delete Account' },
});
