import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';
import type { MagazineParams } from './MagazineViewStack';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MagazineView: MagazineParams;
  }
}

export const magazineRoutes = defineRoutes({
  MagazineView: {
    title: 'Magazine',
    component: lazyComponent(() => import('./MagazineViewStack'), 'MagazineViewStack'),
    options: noHeader,
  },
});
