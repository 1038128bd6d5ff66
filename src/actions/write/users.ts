import { navigate } from '@/actions/handlers';
import { renewPasswordDigest } from '@/actions/session/credentials';
import { logout } from '@/actions/session/logout';
import { signIn } from '@/actions/session/signIn';
import { firstOfType } from '@/actions/writeQueue/firstOfType';
import { deleteModel } from '@/actions/writeQueue/modelDelete';
import { patchModel } from '@/actions/writeQueue/modelPatch';
import { postModel } from '@/actions/writeQueue/modelPost';
import { rehydrateModels } from '@/actions/writeQueue/rehydrateModels';
import { getWriteResult, type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { QuarvelError } from '@/api/errors';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import type { Changeset, Draft } from '@/store/models/drafts';
import type { User } from '@/store/models/resources';
import { updateRequests } from '@/store/requests/requestsSlice';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { updateUI } from '@/store/ui/uiSlice';
import { navigateNext } from '@/utils/navigateNext';

/** Joining again would only tell that the address is taken. */
const SIGN_IN_FAILED = 'Your account is ready, but we could not sign you in. Please go to Sign In.';

export type NewUser = Draft<'users'> & { email: string; password: string };

/** Joins and signs in. Never fails: the join form reads the request's record. */
export const postUser = (user: NewUser): WriteCommand<User> =>
  writeCommand(async (dispatch) => {
    const record = (answerOrError?: Parameters<typeof updateRequests>[2]) =>
      dispatch(updateRequests('users', 'POST', answerOrError));
    record();
    try {
      const result = await dispatch(postModel(user).run);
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
      return { status: 'stored', model: firstOfType(result.model, 'users') };
    } catch (error) {
      record(error as Error);
      return { status: 'failed', error };
    }
  });

export const patchUser = (changeset: Changeset<'users'>): WriteCommand<User> =>
  writeCommand(async (dispatch) => {
    const result = await dispatch(patchModel(changeset).run);
    if (result.status === 'stored' && changeset.password) dispatch(renewPasswordDigest(changeset.password));
    return result;
  });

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
    const user = { type: 'users', id: String(selectCurrentUserId(getState())) };
    const result = await dispatch(getWriteResult(deleteModel(user)));
    const isDeleted = result.status === 'stored';
    if (isDeleted) await dispatch(logout());
    dispatch(updateUI({ showGlobalLoadingOverlay: false }));
    dispatch(showDeletionResult(isDeleted));
    return result;
  });
