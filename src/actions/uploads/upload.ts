import { firebaseStorage } from '@/platform/firebaseStorage';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AppThunk } from '@/store/types';
import { selectUploadQueue } from '@/store/uploadQueue/uploadQueueSelectors';
import { addUploadToQueue } from '@/store/uploadQueue/uploadQueueSlice';
import { getFileName } from './moveUpload';

const putsUnderWay = new Set<string>();

/**
 * Starts putting the file of a media item to cloud storage; the server processes it from there. After a failure
 * `uploadMediaPendingUpload` finds the item again.
 */
export const upload =
  ({ id, path }: { id: string; path?: unknown }): AppThunk =>
  (dispatch, getState) => {
    if (!path || putsUnderWay.has(id) || selectUploadQueue(getState()).includes(id)) return;
    putsUnderWay.add(id);
    firebaseStorage
      .putFile(String(path), `media/${getFileName(path) || 'unknown'}`, { mediaItemId: id })
      .then(
        () => {
          dispatch(addUploadToQueue(id));
        },
        (error) => {
          AnalyticsService.exception('media_upload_failed', error, { mediaItemId: id });
        },
      )
      .finally(() => putsUnderWay.delete(id));
  };
