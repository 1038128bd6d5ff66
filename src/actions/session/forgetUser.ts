import { cleanUploadsDirectory } from '@/actions/uploads/cleanUploadsDirectory';
import { updateModelsById } from '@/store/models/modelActions';
import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import { forgetAccount } from '@/store/session/sessionSlice';
import type { AppThunk } from '@/store/types';
import { mapObject } from '@/utils/objects';

/**
 * Leaves nothing of who was signed in: no way to sign in without a connection, and no record that they wrote, saved or
 * were shown. Only what others have not sent yet stays, and a photo that is still going up: the server has none but its
 * frame.
 */
export const forgetUser = (): AppThunk => (dispatch, getState) => {
  const removals = mapObject(selectModelsByTypeById(getState()), (models) =>
    Object.entries(models)
      .filter(([, model]) => !model.pendingSave && !model.path)
      .map(([value]) => ({ key: 'id', value })),
  );
  dispatch(updateModelsById({}, removals));
  dispatch(cleanUploadsDirectory());
  dispatch(forgetAccount());
};
