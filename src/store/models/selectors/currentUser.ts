import { createSelector } from 'reselect';
import { selectGeolocation } from '@/map/geolocation/geolocationSlice';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { RootState } from '@/store/types';
import { statesById } from '@/utils/usStates';
import type { User } from '../resources';
import {
  selectContests,
  selectNetworkReports,
  selectOfflineDbLinks,
  selectSubscriptions,
  selectUserLevelInfo,
  selectUsers,
} from './byType';
import { reviewSort } from './sorts';
import { createListSelector } from './stable';
import { makeUserSelectors } from './users';

/** null when signed out; undefined while the user's record is not loaded. */
export const selectCurrentUser = createSelector(
  [selectUsers, selectCurrentUserId],
  (users, userId): User | null | undefined => (users && userId ? users[userId] : null),
);

export const selectCurrentUserCamperTypes = createListSelector([selectCurrentUser], (user) => {
  if (!user) return [];
  return Array.isArray(user.camperType) ? [...user.camperType] : [user.camperType];
});

/** The state the device was last seen in, else the user's home state. */
export const selectCurrentUserState = createSelector(
  [selectGeolocation, selectCurrentUser],
  ({ state }, user) => state ?? statesById[user?.region ?? ''],
);

export const selectContestByRegion = createSelector(
  [selectContests, (state: RootState) => selectGeolocation(state).state?.id],
  (contests = {}, stateId) =>
    stateId ? Object.values(contests).find(({ regions }) => regions?.includes(stateId)) : undefined,
);

export const selectCurrentUserLevelInfo = createSelector(
  [selectUserLevelInfo, selectCurrentUserId],
  (infos, userId) => (userId ? infos?.[userId] : undefined),
);

const currentUser = makeUserSelectors(selectCurrentUserId);
export const selectCurrentUserBadges = currentUser.badges();
export const selectCurrentUserContests = currentUser.contests();
export const selectCurrentUserLeaderboards = currentUser.leaderboards();
export const selectCurrentUserLists = currentUser.lists();
export const selectCurrentUserMediaItems = currentUser.mediaItems();
export const selectCurrentUserReviews = makeUserSelectors((state) => selectCurrentUser(state)?.id).reviews();
export const selectCurrentUserTrips = currentUser.trips();

export const selectCurrentUserNetworkReports = createListSelector(
  [selectNetworkReports, selectCurrentUserId],
  (reports, userId) => reports && Object.values(reports).filter(({ authorId }) => authorId === userId),
);

/** Memberships that have not run out, newest first. */
export const selectCurrentUserSubscriptions = createListSelector(
  [selectSubscriptions, selectCurrentUserId],
  (subscriptions, userId) =>
    subscriptions &&
    reviewSort(
      Object.values(subscriptions).filter(
        (subscription) =>
          subscription.userId === userId && Date.parse(subscription.expiresOn ?? '') > Date.now(),
      ),
    ),
);

export const selectOfflineDbLink = createSelector(
  [selectOfflineDbLinks, selectCurrentUserId],
  (links, userId) => (userId ? links?.[userId] : undefined),
);
