import { withoutBookkeeping } from '@/actions/writeQueue/clientResource';
import { getStoredModel, toWaiting } from '@/actions/writeQueue/storedModels';
import { firebaseStorage } from '@/platform/firebaseStorage';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateModelsById } from '@/store/models/modelActions';
import type { AppThunk } from '@/store/types';
import { addUploadToQueue } from '@/store/uploadQueue/uploadQueueSlice';
import { generateClientId } from '@/utils/clientIds';
import { getFileName } from './moveUpload';

const putsUnderWay = new Set<string>();

/** The next commit creates the item again and puts its file again. */
const keepForNextCommit =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    const stored = getStoredModel(getState(), 'mediaItems', id);
    if (!stored || stored.markedForDelete) return;
    const waiting = toWaiting(getState(), withoutBookkeeping(stored), { id: generateClientId() });
    dispatch(
      updateModelsById({ mediaItems: { [waiting.id]: waiting } }, { mediaItems: [{ key: 'id', value: id }] }),
    );
  };

/** Starts putting the file of a media item to cloud storage; the server processes it from there. */
export const upload =
  ({ id, path }: { id: string; path?: unknown }): AppThunk =>
  (dispatch) => {
    if (!path || putsUnderWay.has(id)) return;
    putsUnderWay.add(id);
    firebaseStorage
      .putFile(String(path), `media/${getFileName(path) || 'unknown'}`, { mediaItemId: id })
      .then(
        () => {
          dispatch(addUploadToQueue(id));
        },
        (error) => {
          AnalyticsService.exception('media_upload_failed', error, { mediaItemId: id });
          dispatch(keepForNextCommit(id));
        },
      )
      .finally(() => putsUnderWay.delete(id));
  };
