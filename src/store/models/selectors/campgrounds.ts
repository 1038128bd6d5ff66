import pickBy from 'lodash/pickBy';
import { createSelector } from 'reselect';
import type { RootState } from '@/store/types';
import { selectActiveModelIds } from '../modelsSelectors';
import type { Alert } from '../resources';
import {
  selectActiveCampgroundMediaItemIds,
  selectActiveCampgroundPermitIds,
  selectActiveCampgroundReviewIds,
} from './activeIds';
import {
  selectAdministrativeAreas,
  selectAlerts,
  selectCampgroundNetworkConnectivities,
  selectCampgrounds,
  selectDrivingLinks,
  selectDumpStations,
  selectOperators,
  selectPermits,
  selectPlaces,
  selectWaterStations,
} from './byType';
import { type JoinedMediaItem, selectLists, selectMediaItems, selectReviews } from './joined';
import { mediaItemSort, reviewSort } from './sorts';
import { createListSelector, EMPTY_LIST } from './stable';

type Id = string | null | undefined;

export const makeSelectCampground = (id: Id) =>
  createSelector([selectCampgrounds], (campgrounds) => campgrounds?.[id ?? '']);
export const makeSelectWaterStation = (id: Id) =>
  createSelector([selectWaterStations], (stations) => stations?.[id ?? '']);
export const makeSelectDumpStation = (id: Id) =>
  createSelector([selectDumpStations], (stations) => stations?.[id ?? '']);
export const makeSelectReview = (id: Id) => createSelector([selectReviews], (reviews) => reviews?.[id ?? '']);
export const makeSelectList = (id: Id) => createSelector([selectLists], (lists) => lists?.[id ?? '']);

export const makeSelectMediaItemsForReviewId = (reviewId: Id) =>
  createSelector(
    [makeSelectReview(reviewId)],
    (review): JoinedMediaItem[] => review?.meta.mediaItems ?? EMPTY_LIST,
  );

export const makeSelectOperatorForCampground = (campgroundId: Id) =>
  createSelector(
    [selectOperators, makeSelectCampground(campgroundId)],
    (operators, campground) => operators?.[campground?.operatorId ?? ''],
  );

export const makeSelectAdminAreaForCampground = (campgroundId: Id) =>
  createSelector(
    [selectAdministrativeAreas, makeSelectCampground(campgroundId)],
    (areas, campground) => areas?.[campground?.administrativeAreaId ?? ''],
  );

/** An alert without a begin or an end is open on that side; one with an unreadable time does not show. */
const isInForce = ({ beginAt, endAt }: Alert, now: number) =>
  (!beginAt || Date.parse(beginAt) <= now) && (!endAt || now <= Date.parse(endAt));

export const makeSelectAlertsForCampground = (campgroundId: Id) =>
  createListSelector(
    [selectAlerts],
    (alerts) =>
      alerts &&
      Object.values(alerts).filter(
        (alert) => alert.campgroundId === campgroundId && isInForce(alert, Date.now()),
      ),
  );

export const makeSelectReviewForCampground = (campgroundId: Id) =>
  createListSelector([selectActiveCampgroundReviewIds, selectReviews], (ids, reviews) => {
    const sorted = reviewSort((ids?.[campgroundId ?? ''] ?? []).map((id) => reviews?.[id]));
    return sorted.length ? sorted : EMPTY_LIST;
  });

export const makeSelectMediaItemsForCampground = (campgroundId: Id) =>
  createListSelector(
    [makeSelectCampground(campgroundId), selectActiveCampgroundMediaItemIds, selectMediaItems],
    (campground, mediaIds, mediaItems): JoinedMediaItem[] => {
      const ids = mediaIds?.[campgroundId ?? ''];
      if (!campground || !ids?.length || !mediaItems) return EMPTY_LIST;
      return mediaItemSort(
        ids.map((id) => mediaItems[id]),
        campground.photoUrl,
      );
    },
  );

/** The path names the type of station; its photos come with its record. */
export const makeSelectMediaItemsForStation = (
  path: string,
  selectStation: ReturnType<typeof makeSelectWaterStation>,
) =>
  createListSelector(
    [selectStation, (state: RootState) => selectActiveModelIds(state).mediaItems?.[path], selectMediaItems],
    (station, mediaIds, mediaItems): JoinedMediaItem[] => {
      const ids = mediaIds?.[station?.id ?? ''];
      if (!station || !ids?.length || !mediaItems) return EMPTY_LIST;
      return mediaItemSort(
        ids.map((id) => mediaItems[id]),
        station.photoUrl,
      );
    },
  );

/** By id, which is the campground's id, a hyphen and the carrier. */
export const makeSelectCellServiceForCampground = (campgroundId: Id) =>
  createListSelector([selectCampgroundNetworkConnectivities], (connectivities) =>
    pickBy(connectivities, ({ id }) => campgroundId && id.startsWith(`${campgroundId}-`)),
  );

export const makeSelectPermitForCampground = (campgroundId: Id) =>
  createSelector([selectPermits, selectActiveCampgroundPermitIds], (permits, ids) => {
    const [permitId] = ids?.[campgroundId ?? ''] ?? [];
    return (permitId && permits?.[permitId]) || null;
  });

export const makeSelectDetoursForCampground = (campgroundId: Id) =>
  createSelector([selectDrivingLinks, selectCampgrounds], (links = {}, campgrounds) => {
    const detours = Object.values(links)
      .filter(
        ({ originId, originType, role }) =>
          originId === campgroundId && originType === 'Campground' && role === 'detours',
      )
      .map((link) => ({ ...link, destination: campgrounds?.[link.destinationId ?? ''] }));
    return detours.length ? detours : null;
  });

export const makeSelectDrivetimesForCampground = (campgroundId: Id) =>
  createSelector([selectDrivingLinks, selectPlaces], (links = {}, places) => {
    const driveTimes = Object.values(links)
      .filter(
        ({ destinationId, originType, role }) =>
          destinationId === campgroundId && originType === 'Place' && role === 'nearby_metro',
      )
      .map((link) => ({ ...link, origin: places?.[link.originId ?? ''] }));
    return driveTimes.length ? driveTimes : null;
  });
