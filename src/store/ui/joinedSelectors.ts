import { createSelector } from 'reselect';
import { camelCase } from '@/utils/words';
import { selectModelsMeta } from '../models/modelsSelectors';
import type { Contest, ReservationItem, Sponsor } from '../models/resources';
import {
  selectActiveContestLeaderboardIds,
  selectActiveContestSponsorIds,
  selectActiveTripWaypointIds,
  selectCampgrounds,
  selectContests,
  selectCurrentUser,
  selectLeaderboards,
  selectReservationItems,
  selectReservations,
  selectSponsors,
  selectTrips,
  selectVehicles,
  selectWaypoints,
  waypointSort,
} from '../models/selectors';
import { selectCurrentUserId } from '../session/sessionSelectors';
import type { RootState } from '../types';
import {
  selectActiveContestId,
  selectDisplayedCampgroundToReviewId,
  selectDisplayedReservationCampgroundId,
  selectDisplayedReservationId,
  selectDisplayedTripId,
  selectSelectedContestStateId,
} from './uiSelectors';

type ById<T> = Record<string, T> | undefined;
type MaybeId = string | null | undefined;

const pick = <T>(models: ById<T>, id: MaybeId): T | undefined => (id ? models?.[id] : undefined);

/** The model that the view state names. */
const selectNamed = <T>(
  selectModels: (state: RootState) => ById<T>,
  selectId: (state: RootState) => MaybeId,
) => createSelector([selectModels, selectId], pick<T>);

const contestOfRegion = (contests: ById<Contest>, region: MaybeId): Contest | undefined =>
  region ? Object.values(contests ?? {}).find(({ regions }) => regions?.includes(region)) : undefined;

const sponsorsOf = (sponsors: ById<Sponsor>, ids: string[] | undefined) =>
  sponsors && ids?.map((id) => sponsors[id] ?? null);

export const selectActiveContest = selectNamed(selectContests, selectActiveContestId);

const selectActiveSponsorIds = selectNamed(selectActiveContestSponsorIds, selectActiveContestId);
export const selectActiveSponsors = createSelector([selectSponsors, selectActiveSponsorIds], sponsorsOf);

const selectActiveLeaderboardIds = selectNamed(selectActiveContestLeaderboardIds, selectActiveContestId);
export const selectActiveLeaderboard = createSelector(
  [selectLeaderboards, selectActiveLeaderboardIds],
  (leaderboards, ids) => pick(leaderboards, ids?.[0]),
);

export const selectContestIdBySelectedStateId = createSelector(
  [selectContests, selectSelectedContestStateId],
  (contests, stateId) => contestOfRegion(contests, stateId)?.id,
);

export const hasMoreLeaderBoardData = createSelector(
  [selectModelsMeta, selectActiveContestId],
  ({ leaderboards: paging }, contestId) => !paging || paging.id !== contestId || paging.hasNextPage,
);

export const selectDisplayedReservation = selectNamed(selectReservations, selectDisplayedReservationId);
export const selectDisplayedReservationCampground = selectNamed(
  selectCampgrounds,
  selectDisplayedReservationCampgroundId,
);

export const selectReservationItemsByDisplayedReservationId = createSelector(
  [selectReservationItems, selectDisplayedReservationId],
  (items, reservationId) => {
    if (!items || !reservationId) return undefined;
    const byCategory: Record<string, ReservationItem[]> = {};
    for (const item of Object.values(items)) {
      if (item.reservationId !== reservationId) continue;
      const category = camelCase(item.category ?? '');
      byCategory[category] ??= [];
      byCategory[category].push(item);
    }
    return byCategory;
  },
);

export const selectDisplayedTrip = selectNamed(selectTrips, selectDisplayedTripId);

export const selectIsDisplayedTripCurrentUsers = createSelector(
  [selectDisplayedTrip, selectCurrentUserId],
  (trip, userId) => Boolean(userId) && trip?.userId === userId,
);

export const selectVehicleForDisplayedTrip = selectNamed(
  selectVehicles,
  (state) => selectDisplayedTrip(state)?.vehicleId,
);

const selectDisplayedWaypointIds = selectNamed(selectActiveTripWaypointIds, selectDisplayedTripId);
export const selectWaypointsForDisplayedTrip = createSelector(
  [selectWaypoints, selectDisplayedWaypointIds],
  (waypoints, ids = []) => waypointSort(ids.map((id) => waypoints?.[id])),
);

export const selectNonFuelWaypointsForDisplayedTrip = createSelector(
  [selectWaypointsForDisplayedTrip],
  (waypoints) => waypoints.filter(({ waypointType }) => waypointType !== 'fuel_station'),
);

export const selectShouldDisableWaypointRemoval = createSelector(
  [selectNonFuelWaypointsForDisplayedTrip],
  (waypoints) => waypoints.length <= 2,
);

export const selectDisplayedCampgroundToReview = selectNamed(
  selectCampgrounds,
  selectDisplayedCampgroundToReviewId,
);

/** The whole contest, despite the name. */
export const selectDisplayedContestIdForCampgroundToReview = createSelector(
  [selectContests, (state: RootState) => selectDisplayedCampgroundToReview(state)?.region],
  contestOfRegion,
);

export const selectProfileTabAvatar = (state: RootState) => selectCurrentUser(state)?.avatarUrl;

export const makeSelectContestForCampground = (campgroundId: MaybeId) =>
  createSelector(
    [selectContests, (state: RootState) => pick(selectCampgrounds(state), campgroundId)?.region],
    contestOfRegion,
  );

export const makeSelectSponsorsForContestId = (contestId: MaybeId) =>
  createSelector(
    [selectSponsors, (state: RootState) => pick(selectActiveContestSponsorIds(state), contestId)],
    sponsorsOf,
  );
