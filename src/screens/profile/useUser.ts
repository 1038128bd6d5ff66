import { useContext } from 'react';
import type { Badge, Contest, Leaderboard, User, UserLevelInfo } from '@/store/models/resources';
import {
  type JoinedList,
  type JoinedMediaItem,
  type JoinedReview,
  selectCurrentUser,
} from '@/store/models/selectors';
import { EMPTY_LIST } from '@/store/models/selectors/stable';
import { useAppSelector } from '@/store/react';
import type { RootState } from '@/store/types';
import { ProfileStackContext, type ProfileStackValue } from './ProfileStackContext';

const NOTHING = Object.freeze({});

function useSelected<Value>(name: Exclude<keyof ProfileStackValue, 'id'>) {
  const select = useContext(ProfileStackContext)[name] as ((state: RootState) => Value) | undefined;
  return useAppSelector((state) => select?.(state));
}

/** The user of the profile around; empty until the record has arrived. */
export const useUser = (): Partial<User> => useSelected<User>('selectUser') ?? NOTHING;
export const useUserLevelInfo = (): Partial<UserLevelInfo> =>
  useSelected<UserLevelInfo>('selectUserLevelInfoForUser') ?? NOTHING;
export const useUserBadges = () => useSelected<Badge[]>('selectUserBadges');
export const useUserLeaderboards = (): Record<string, Leaderboard> =>
  useSelected<Record<string, Leaderboard>>('selectUserLeaderboards') ?? NOTHING;
export const useUserContests = () => useSelected<Contest[]>('selectUserContests') ?? EMPTY_LIST;
export const useUserLists = () => useSelected<JoinedList[]>('selectUserLists') ?? EMPTY_LIST;
export const useUserReviews = () => useSelected<JoinedReview[]>('selectUserReviews') ?? EMPTY_LIST;
export const useUserMedia = () => useSelected<JoinedMediaItem[]>('selectUserMediaItems') ?? EMPTY_LIST;

/** Whether the profile is the signed-in user's own. */
export function useIsUserCurrentUser() {
  const { id } = useUser();
  return useAppSelector((state) => id !== undefined && selectCurrentUser(state)?.id === id);
}
