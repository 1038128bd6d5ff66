import { KeyValue } from '@/services/KeyValue';
import { selectAuthToken, selectHasMigratedSession } from '@/store/session/sessionSelectors';
import { setSession } from '@/store/session/sessionSlice';
import type { AppThunk } from '@/store/types';

const keys = ['authToken', 'userId', 'userEmail', 'slug'];

/** Earlier versions of the app left a token in the clear. */
export function removeLegacySession() {
  for (const key of keys) if (KeyValue.getItem(key) !== undefined) KeyValue.removeItem(key);
}

/** Takes over the sign-in of an earlier version of the app, once. */
export const migrateLegacySession = (): AppThunk => (dispatch, getState) => {
  if (selectAuthToken(getState()) || selectHasMigratedSession(getState())) return;
  const [authToken, userId, email, slug] = keys.map((key) => KeyValue.getItem<string>(key));
  if (!authToken || !userId || !email || !slug) return;
  dispatch(setSession({ authToken, userId: String(userId), slug, email }));
  removeLegacySession();
};
