import { getState } from '../storeAccess';

export interface UserStatus {
  status: 'signed_in' | 'signed_out';
  userId?: string;
}

/** Signed in only counts once the user's own record is loaded. */
export function getUserStatus(): UserStatus {
  const state = getState();
  const sessionUserId = state?.session?.session?.userId;
  const user = sessionUserId ? state?.models?.modelsById?.users?.[sessionUserId] : undefined;
  return user ? { status: 'signed_in', userId: user.id } : { status: 'signed_out' };
}
