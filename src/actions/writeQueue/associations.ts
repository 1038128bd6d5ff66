import { selectDisplayedModels } from '@/store/models/modelsSelectors';
import type { Model } from '@/store/models/types';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { GetState } from '@/store/types';
import type { Draft } from './clientResource';

/** A parent whose child list, and whose counter when one is named, a write changes. */
export interface Association {
  association: Model;
  countPath?: string;
}

type Parent = [type: string, id: unknown, countPath?: string];

function findParents(getState: GetState, parents: Parent[]): Association[] {
  const models = selectDisplayedModels(getState());
  return parents.flatMap(([type, id, countPath]) => {
    const association = models[type]?.[String(id)];
    return association ? [{ association, ...(countPath && { countPath }) }] : [];
  });
}

const currentUser = (getState: GetState, countPath: string): Parent => [
  'users',
  selectCurrentUserId(getState()),
  countPath,
];

const subjectTypes: Record<string, string> = {
  waterstation: 'waterStations',
  waterstations: 'waterStations',
  dumpstation: 'dumpStations',
  dumpstations: 'dumpStations',
};

/** Ids are unique only within a type: station 12 is not campground 12. */
function getSubjectType({ subjectType }: Draft): string {
  const name = String(subjectType ?? '').toLowerCase();
  return subjectTypes[name.replaceAll(/[^a-z]/g, '')] ?? 'campgrounds';
}

export const getMediaCountProperty = ({ mediaType }: { mediaType?: unknown }) =>
  mediaType === 'Photo' ? 'photosCount' : 'videosCount';

export const getListAssociations = (getState: GetState) =>
  findParents(getState, [currentUser(getState, 'listsCount')]);

export const getListItemAssociations = (getState: GetState, { listId }: Draft) =>
  findParents(getState, [['lists', listId, 'itemsCount']]);

export const getReviewAssociations = (getState: GetState, review: Draft) =>
  findParents(getState, [
    currentUser(getState, 'reviewsCount'),
    [getSubjectType(review), review.subjectId, 'reviewsCount'],
  ]);

export const getTripAssociations = (getState: GetState) =>
  findParents(getState, [currentUser(getState, 'tripsCount')]);

export const getWaypointAssociations = (getState: GetState, { tripId }: Draft) =>
  findParents(getState, [['trips', tripId]]);

export function getMediaItemAssociations(getState: GetState, mediaItem: Draft) {
  const countPath = getMediaCountProperty({ mediaType: mediaItem.mediaType });
  return findParents(getState, [
    ['reviews', mediaItem.reviewId, 'mediaItemsCount'],
    [getSubjectType(mediaItem), mediaItem.subjectId, countPath],
    currentUser(getState, countPath),
    currentUser(getState, 'mediaCount'),
  ]);
}

const gettersByType: Record<string, (getState: GetState, model: Draft) => Association[]> = {
  waypoints: getWaypointAssociations,
  lists: getListAssociations,
  listItems: getListItemAssociations,
  reviews: getReviewAssociations,
  trips: getTripAssociations,
  mediaItems: getMediaItemAssociations,
};

export const getModelAssociations = (getState: GetState, model: Draft): Association[] | undefined =>
  gettersByType[model.type]?.(getState, model);
