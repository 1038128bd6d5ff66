import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';
import type { AdProtectedRoute } from './ads/useAdProtectedFeature';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    InterstitialAd: { navigation?: AdProtectedRoute };
  }
}

const InterstitialScreenStack = lazyComponent(
  () => import('./ads/interstitial/InterstitialScreenStack'),
  'InterstitialScreenStack',
);

export const marketingRoutes = defineRoutes({
  InterstitialAd: { title: 'Sponsor', component: InterstitialScreenStack, options: noHeader },
});
