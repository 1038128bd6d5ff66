import compact from 'lodash/compact';
import groupBy from 'lodash/groupBy';
import sortBy from 'lodash/sortBy';
import { createSelector } from 'reselect';
import type {
  Campground,
  FuelStation,
  List,
  ListItem,
  MediaItem,
  Place,
  Review,
  User,
  Waypoint,
} from '../resources';
import { selectActiveListListItemIds, selectActiveReviewMediaItemIds } from './activeIds';
import {
  preselectListItems,
  preselectLists,
  preselectMediaItems,
  preselectReviews,
  preselectWaypoints,
  selectCampgrounds,
  selectForumTopics,
  selectFuelStations,
  selectPlaces,
  selectUsers,
} from './byType';
import { type Joined, joinWhenRead } from './join';
import { listItemSort } from './sorts';
import { createListSelector } from './stable';

/** The model that an …Id attribute names. */
const find = <T>(models: Record<string, T> | undefined, id?: string | null): T | undefined =>
  id ? models?.[id] : undefined;

export type JoinedMediaItem = Joined<MediaItem, { user?: User }>;

export const selectMediaItems = createSelector([preselectMediaItems, selectUsers], (mediaItems, users) =>
  joinWhenRead(mediaItems, ({ authorId }) => ({ user: find(users, authorId) })),
);

/** Known to the server, which has not received their files yet. */
export const selectMediaItemsPendingUpload = createListSelector(
  [preselectMediaItems, selectMediaItems],
  (stored = {}, joined = {}) =>
    Object.values(stored)
      .filter(({ pendingSave, media }) => !pendingSave && media === null)
      .map(({ id }) => joined[id]),
);

type ReviewMeta = { user?: User; campground?: Campground; mediaItems: JoinedMediaItem[] };
export type JoinedReview = Joined<Review, ReviewMeta>;

export const selectReviews = createSelector(
  [preselectReviews, selectUsers, selectCampgrounds, selectMediaItems, selectActiveReviewMediaItemIds],
  (reviews, users, campgrounds, mediaItems, mediaIds) =>
    joinWhenRead(reviews, ({ id, authorId, subjectId }) => ({
      user: find(users, authorId),
      campground: find(campgrounds, subjectId),
      mediaItems: sortBy(
        compact(mediaIds?.[id]?.map((mediaId) => mediaItems?.[mediaId])),
        'reviewMediaOrder',
      ),
    })),
);

export type JoinedListItem = Joined<ListItem, { campground?: Campground }>;

export const selectListItems = createSelector(
  [preselectListItems, selectCampgrounds],
  (listItems, campgrounds) =>
    joinWhenRead(listItems, ({ campgroundId }) => ({ campground: find(campgrounds, campgroundId) })),
);

export type JoinedList = Joined<List, { listItems: JoinedListItem[] }>;

export const selectLists = createSelector(
  [preselectLists, selectListItems, selectActiveListListItemIds],
  (lists, listItems, itemIds) =>
    joinWhenRead(lists, ({ id }) => ({
      listItems: listItemSort((itemIds?.[id] ?? []).map((itemId) => listItems?.[itemId])),
    })),
);

type WaypointMeta = { subject?: Campground | Place | FuelStation };
export type JoinedWaypoint = Joined<Waypoint, WaypointMeta>;

export const selectWaypoints = createSelector(
  [preselectWaypoints, selectCampgrounds, selectPlaces, selectFuelStations],
  (waypoints, campgrounds, places, fuelStations) =>
    joinWhenRead(waypoints, ({ waypointType, subjectId }) => {
      if (waypointType === 'campground') return { subject: find(campgrounds, subjectId) };
      return { subject: waypointType === 'place' ? find(places, subjectId) : find(fuelStations, subjectId) };
    }),
);

export const selectForumTopicsByDisplayGroup = createSelector(
  [selectForumTopics],
  (topics) => topics && groupBy(Object.values(topics), 'displayGroup'),
);
