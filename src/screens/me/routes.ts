import { defineRoutes } from '@/navigation/routes';
import { MeStack } from './MeStack';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The tab, and screens within it. */
    Me: object;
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
      initialRouteName: 'Me',
      screens: {
        Me: {
          initialRouteName: 'MeTabs',
          screens: {
            MeTabs: {
              screens: {
                Account: { path: 'settings', exact: true },
                OrvoBenefits: { path: 'orvo', exact: true },
              },
            },
            OfflineAreas: { path: 'orvo/map-downloads', exact: true },
          },
        },
      },
    },
  },
  MeTabs: { title: 'Profile' },
  OrvoBenefits: { title: 'ORVO Benefits' },
  Account: { title: 'Account' },
  DeleteAccount: { title: 'Delete Account' },
});
