import { navigate } from '@/actions/handlers';
import { logout } from '@/actions/session/logout';
import { signIn } from '@/actions/session/signIn';
import type { Draft } from '@/actions/writeQueue/clientResource';
import { deleteModel } from '@/actions/writeQueue/modelDelete';
import { type Changeset, patchModel } from '@/actions/writeQueue/modelPatch';
import { postModel } from '@/actions/writeQueue/modelPost';
import { rehydrateModels } from '@/actions/writeQueue/rehydrateModels';
import { getWriteResult, type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { QuarvelError } from '@/api/errors';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import type { Model } from '@/store/models/types';
import { updateRequests } from '@/store/requests/requestsSlice';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { updateUI } from '@/store/ui/uiSlice';
import { navigateNext } from '@/utils/navigateNext';
import { firstObject } from '@/utils/objects';

/** Joining again would only tell that the address is taken. */
const SIGN_IN_FAILED = 'Your account is ready, but we could not sign you in. Please go to Sign In.';

type NewUser = Draft & { email: string; password: string };

/** Joins and signs in. Never fails: the join form reads the request's record. */
export const postUser = (user: NewUser): WriteCommand =>
  writeCommand(async (dispatch) => {
    const record = (answerOrError?: Parameters<typeof updateRequests>[2]) =>
      dispatch(updateRequests('users', 'POST', answerOrError));
    record();
    try {
      const result = await dispatch(postModel('users', user).run);
      // An equal form is under way; its own call records how it ends.
      if (result.status === 'waiting') return { status: 'waiting' };
      // A failure without an error has left its own record.
      if (result.status === 'failed' && !result.error) return result;
      if (result.status === 'failed') throw result.error;
      if (!result.model) throw new QuarvelError('Something went wrong. Please try again.');
      // Before the sign-in, which fetches the user's own and fuller view of the record.
      dispatch(rehydrateModels({ models: result.model }));
      const credentials = { username: user.email, password: user.password, grantType: 'password' } as const;
      const session = await dispatch(signIn(credentials)).catch(() => undefined);
      if (!session) throw new QuarvelError(SIGN_IN_FAILED);
      record({ status: 200 });
      return { status: 'stored', model: firstObject<Model>(result.model.users) };
    } catch (error) {
      record(error as Error);
      return { status: 'failed', error };
    }
  });

export const patchUser = (changeset: Changeset) => patchModel(`users/${changeset.id}`, changeset);

const showDeletionResult =
  (isDeleted: boolean): AppThunk =>
  (dispatch) =>
    navigateNext(() => {
      dispatch(
        showPrompt({
          title: isDeleted ? 'Account Deleted' : 'Account Not Deleted',
          description: isDeleted
            ? 'Your account has been successfully deleted.'
            : 'We were unable to delete your account. Please check your connection and try again.',
          rightButtonConfig: {
            label: 'Close',
            action: () => undefined,
            fontColor: '$colors-interactionPrimary',
          },
        }),
      );
    }, 500);

/** Deletes the signed-in user's account. Only a deletion that the server confirmed signs out. */
export const deleteUser = (): WriteCommand<unknown> =>
  writeCommand<unknown>(async (dispatch, getState) => {
    dispatch(updateUI({ showGlobalLoadingOverlay: true }));
    navigate('Search');
    const command = deleteModel(`users/${selectCurrentUserId(getState())}`);
    const result = await dispatch(getWriteResult(command));
    const isDeleted = result.status === 'stored';
    if (isDeleted) await dispatch(logout());
    dispatch(updateUI({ showGlobalLoadingOverlay: false }));
    dispatch(showDeletionResult(isDeleted));
    return result;
  });
