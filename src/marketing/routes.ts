import { defineRoutes, noHeader } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Marketing: { pageID?: string; source?: string };
    InterstitialAd: object;
  }
}

export const marketingRoutes = defineRoutes({
  Marketing: { title: 'The Quarvel', options: noHeader },
  InterstitialAd: { title: 'Sponsor', options: noHeader },
});
