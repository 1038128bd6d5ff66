import { renewPasswordDigest } from '@/actions/session/credentials';
import { signIn } from '@/actions/session/signIn';
import { firstOfType } from '@/actions/writeQueue/firstOfType';
import { patchModel } from '@/actions/writeQueue/modelPatch';
import { postModel } from '@/actions/writeQueue/modelPost';
import { rehydrateModels } from '@/actions/writeQueue/rehydrateModels';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { QuarvelError } from '@/api/errors';
import type { Changeset, Draft } from '@/store/models/drafts';
import type { User } from '@/store/models/resources';
import { updateRequests } from '@/store/requests/requestsSlice';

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
