import { defineRoutes, noHeader } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    FieldReport: { campgroundId: string };
  }
}

export const fieldReportRoutes = defineRoutes({
  FieldReport: { title: 'Field Report', options: { ...noHeader, presentation: 'fullScreenModal' } },
});
