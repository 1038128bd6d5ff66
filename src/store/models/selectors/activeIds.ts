import type { RootState } from '@/store/types';
import { selectActiveModelIds } from '../modelsSelectors';

/** Parent id to the ordered ids of its children. */
const selectChildIds = (childType: string, parentKey: string) => (state: RootState) =>
  selectActiveModelIds(state)[childType]?.[parentKey];

export const selectActiveUserReviewIds = selectChildIds('reviews', 'users');
export const selectActiveUserListIds = selectChildIds('lists', 'users');
export const selectActiveListListItemIds = selectChildIds('listItems', 'lists');
export const selectActiveUserMediaItemIds = selectChildIds('mediaItems', 'users');
export const selectActiveUserTripIds = selectChildIds('trips', 'users');
export const selectActiveUserBadgeIds = selectChildIds('badges', 'users');
export const selectActiveUserContestIds = selectChildIds('contests', 'users');
export const selectActiveContestSponsorIds = selectChildIds('sponsors', 'contests');
export const selectActiveContestLeaderboardIds = selectChildIds('leaderboards', 'contests');
export const selectActiveCampgroundMediaItemIds = selectChildIds('mediaItems', 'campgrounds');
export const selectActiveReviewMediaItemIds = selectChildIds('mediaItems', 'reviews');
export const selectActiveCampgroundReviewIds = selectChildIds('reviews', 'campgrounds');
export const selectActiveCampgroundPermitIds = selectChildIds('permits', 'campgrounds');
export const selectActiveTripWaypointIds = selectChildIds('waypoints', 'trips');
