import { createContext, type ReactNode, useMemo } from 'react';
import {
  makeSelectUser,
  makeSelectUserBadges,
  makeSelectUserContests,
  makeSelectUserLeaderboards,
  makeSelectUserLevelInfoForUser,
  makeSelectUserLists,
  makeSelectUserMediaItems,
  makeSelectUserReviews,
} from '@/store/models/selectors';
import {
  makeSelectIsLoadingMediaItemsForResource,
  makeSelectIsLoadingReviewsForResource,
} from '@/store/requests/requestsSelectors';

const makeUserSelectors = (id?: string) => ({
  id,
  selectUser: makeSelectUser(id),
  selectUserLevelInfoForUser: makeSelectUserLevelInfoForUser(id),
  selectUserBadges: makeSelectUserBadges(id),
  selectUserContests: makeSelectUserContests(id),
  selectUserLeaderboards: makeSelectUserLeaderboards(id),
  selectUserLists: makeSelectUserLists(id),
  selectUserReviews: makeSelectUserReviews(id),
  selectUserMediaItems: makeSelectUserMediaItems(id),
  selectIsLoadingUserMedia: makeSelectIsLoadingMediaItemsForResource(id),
  selectIsLoadingUserReviews: makeSelectIsLoadingReviewsForResource(id),
});

export type ProfileStackValue = Partial<ReturnType<typeof makeUserSelectors>>;

/** The selectors of one user, for every screen of a profile. Empty elsewhere. */
export const ProfileStackContext = createContext<ProfileStackValue>({});

export function ProfileStackProvider({ id, children }: { id?: string; children: ReactNode }) {
  const value = useMemo(() => makeUserSelectors(id), [id]);
  return <ProfileStackContext value={value}>{children}</ProfileStackContext>;
}
