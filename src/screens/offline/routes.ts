import { lazyComponent } from '@/components/lazyComponent';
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
  OfflineAreas: {
    title: 'Offline Maps',
    component: lazyComponent(() => import('./areas/OfflineAreas'), 'OfflineAreas'),
  },
  OfflineAreaDetails: {
    title: 'Offline Map',
    component: lazyComponent(() => import('./details/OfflineAreaDetails'), 'OfflineAreaDetails'),
  },
  OfflineAreaSelection: {
    title: 'Offline Maps',
    component: lazyComponent(
      () => import('./selection/OfflineAreaSelectionStack'),
      'OfflineAreaSelectionStack',
    ),
  },
  PendingChanges: {
    title: 'Pending Changes',
    component: lazyComponent(() => import('./pending/PendingChangesScreen'), 'PendingChangesScreen'),
  },
});
