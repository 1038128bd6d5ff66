import { getStoredModel } from '@/actions/writeQueue/storedModels';
import { pathSegment } from '@/api/paths';
import { get } from '@/api/requests';
import { deleteFile } from '@/services/files';
import { isUploadComplete } from '@/store/models/isUploadComplete';
import { updateModelsById } from '@/store/models/modelActions';
import type { Model, ModelsById } from '@/store/models/types';
import { selectIsOnline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { removeUploadFromQueue } from '@/store/uploadQueue/uploadQueueSlice';
import { firstObject } from '@/utils/objects';
import { endProcessing } from './upload';

/** Asks whether the server has processed a file; then the local copy is no longer needed. */
export const pollUpload =
  (id: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!selectIsOnline(getState())) return;
    try {
      const answer = await dispatch(get<{ models?: ModelsById } | null>(`media-items/${pathSegment(id)}`));
      const item = firstObject<Model>(answer?.data?.models?.mediaItems);
      if (!item || !isUploadComplete(item)) return;
      const local = getStoredModel(getState(), 'mediaItems', id);
      dispatch(removeUploadFromQueue(id));
      dispatch(updateModelsById({ mediaItems: { [item.id]: item } }));
      endProcessing(id);
      const localFiles = [local?.mediaUrl, local?.mediaType === 'Video' && local.path].filter(Boolean);
      await Promise.all(localFiles.map((file) => deleteFile(String(file))));
    } catch {
      // Asked again in the next pass.
    }
  };
