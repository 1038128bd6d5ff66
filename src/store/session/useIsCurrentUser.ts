import { useAppSelector } from '../react';
import { selectCurrentUserId } from './sessionSelectors';

/** Whether this is the signed-in user. */
export const useIsCurrentUser = (userId?: string | null) =>
  useAppSelector((state) => Boolean(userId) && selectCurrentUserId(state) === userId);
