/*
 * Finds the signed-in user in the store, afresh on each call. The session supplies a user id, that
 * id picks the record among the loaded users, and the status is derived from the record.
 */
import { getState } from '../storeAccess';

export interface UserStatus {
  status: 'signed_in' | 'signed_out';
  userId?: string;
}

export function getSignedInUser() {
  const state = getState();
  // Any level may still be absent, the state itself included; the chain then ends in undefined
  // instead of throwing.
  const sessionUserId = state?.session?.session?.userId;
  const user = sessionUserId ? state?.models?.modelsById?.users?.[sessionUserId] : undefined;
  return user as { id: string; email?: string; name?: string } | undefined;
}

/** Signed in only counts once the user's own record is loaded. */
export function getUserStatus(): UserStatus {
  const user = getSignedInUser();
  return user ? { status: 'signed_in', userId: user.id } : { status: 'signed_out' };
}
