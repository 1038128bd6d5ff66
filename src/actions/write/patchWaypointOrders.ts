import { noteWrites } from '@/actions/writeQueue/writeClock';
import { DeveloperError } from '@/api/errors';
import { getModelPath } from '@/api/paths';
import { patch } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateModelsById } from '@/store/models/modelActions';
import type { Model, ModelsById } from '@/store/models/types';
import type { AppThunk } from '@/store/types';

interface NewOrder {
  id: string;
  order: number;
  /** The stop's position among all. */
  index: number;
}

/** Moves stops within their trip, all at once on the screen. Gives whether the server has taken every change. */
export const patchWaypointOrders =
  (orders: NewOrder[]): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const patchOrder = async ({ id, order, index }: NewOrder): Promise<Model | undefined> => {
      const waypoint = { type: 'waypoints', id };
      try {
        const body = { ...waypoint, order };
        const answer = await dispatch(patch<{ models?: ModelsById } | null>(getModelPath(waypoint), body));
        noteWrites(answer?.data?.models);
        return answer?.data?.models?.waypoints?.[id];
      } catch (error) {
        if (!(error instanceof DeveloperError)) {
          const details = { waypointId: id, waypointIndex: index, newOrder: order };
          AnalyticsService.exception('reorder_trip_waypoint_failed', error, details);
        }
      }
    };
    const moved = (await Promise.all(orders.map(patchOrder))).filter((waypoint) => waypoint !== undefined);
    if (moved.length > 0)
      dispatch(
        updateModelsById({ waypoints: Object.fromEntries(moved.map((waypoint) => [waypoint.id, waypoint])) }),
      );
    return moved.length === orders.length;
  };
