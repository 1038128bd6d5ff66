import { navigate, startHandler } from '@/actions/handlers';
import { ResourceNotFoundError } from '@/api/errors';
import { getModelPath } from '@/api/paths';
import { get, remove } from '@/api/requests';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { updateModelsById } from '@/store/models/modelActions';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { updateUI } from '@/store/ui/uiSlice';
import { navigateNext } from '@/utils/navigateNext';
import { forgetUser } from './forgetUser';
import { logout } from './logout';

const results = {
  deleted: ['Account Deleted', 'Your account has been successfully deleted.'],
  failed: [
    'Account Not Deleted',
    'We were unable to delete your account. Please check your connection and try again.',
  ],
} as const;

/** Says whether the account is gone, also when this or an earlier answer to its deletion got lost. */
const removeAccount =
  (id: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const path = getModelPath({ type: 'users', id });
    if (await dispatch(remove(path)).catch(() => undefined)) return true;
    try {
      await dispatch(get(path));
      return false;
    } catch (error) {
      return error instanceof ResourceNotFoundError;
    }
  };

/** Deletes the signed-in user's account, and signs out when the server has done so. */
export const deleteUser = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(updateUI({ showGlobalLoadingOverlay: true }));
  navigate('Search');
  const id = String(selectCurrentUserId(getState()));
  const isDeleted = await dispatch(removeAccount(id));
  if (isDeleted) {
    dispatch(startHandler('forgetUnfinished'));
    // Files that are still going up have nowhere to go.
    dispatch(updateModelsById({}, { mediaItems: [{ key: 'authorId', value: id }] }));
    await dispatch(logout());
    dispatch(forgetUser());
  }
  dispatch(updateUI({ showGlobalLoadingOverlay: false }));
  const [title, description] = results[isDeleted ? 'deleted' : 'failed'];
  const rightButtonConfig = {
    label: 'Close',
    action: () => undefined,
    fontColor: '$colors-interactionPrimary',
  } as const;
  navigateNext(() => void dispatch(showPrompt({ title, description, rightButtonConfig })), 500);
};
