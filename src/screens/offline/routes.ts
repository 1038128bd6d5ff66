import { defineRoutes } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    OfflineAreas: object;
    OfflineAreaDetails: object;
    OfflineAreaSelection: object;
    PendingChanges: object;
  }
}

export const offlineRoutes = defineRoutes({
  OfflineAreas: { title: 'Offline Maps' },
  OfflineAreaDetails: { title: 'Offline Map' },
  OfflineAreaSelection: { title: 'Offline Maps' },
  PendingChanges: { title: 'Pending Changes' },
});
