import { useAppSelector } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';

/** Whether this is the signed-in user. */
export const useIsCurrentUser = (userId?: string | null) =>
  useAppSelector((state) => Boolean(userId) && selectCurrentUserId(state) === userId);
