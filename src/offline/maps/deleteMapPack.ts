import { offlineMaps } from '@/platform/offlineMaps';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AppDispatch } from '@/store/types';
import { deleteMapPack as deleteRecord, type MapPack } from '../mapPacksSlice';

/** The record goes at once; the promise tells when the space is free. */
export async function deleteMapPack(id: string, dispatch: AppDispatch) {
  dispatch(deleteRecord({ id }));
  offlineMaps.unsubscribe(id);
  await offlineMaps.deletePack(id);
}

export function deleteAllMapPacks(mapPacks: MapPack[], dispatch: AppDispatch) {
  for (const { id } of mapPacks) {
    deleteMapPack(id, dispatch).catch((error) =>
      AnalyticsService.exception('map_pack_delete_failed', error, { packId: id }),
    );
  }
}
