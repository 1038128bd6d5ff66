import type { Bounds } from '@/map/geo/types';
import { defineRoutes } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    OfflineAreas: { createIfEmpty?: boolean };
    OfflineAreaDetails: { mapPackId: string };
    OfflineAreaSelection: {
      /** The area to show first, [north-east, south-west]. */
      initialBounds?: Bounds;
      /** An encoded polyline to draw on the map. */
      route?: string;
    };
    PendingChanges: object;
  }
}

export const offlineRoutes = defineRoutes({
  OfflineAreas: { title: 'Offline Maps' },
  OfflineAreaDetails: { title: 'Offline Map' },
  OfflineAreaSelection: { title: 'Offline Maps' },
  PendingChanges: { title: 'Pending Changes' },
});
