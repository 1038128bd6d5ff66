import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    FieldReport: {
      campgroundId: string;
      /** From 0, the invitation, to 6. */
      stepIndex?: number;
    };
  }
}

export const fieldReportRoutes = defineRoutes({
  FieldReport: {
    title: 'Field Report',
    component: lazyComponent(() => import('./FieldReportStack'), 'FieldReportStack'),
    options: noHeader,
  },
});
