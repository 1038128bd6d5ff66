import type { Database } from './database';
import { levelBadgeOf } from './levels';
import type { MediaItem, Place, Resource, User } from './types';

const countMedia = (media: MediaItem[]) => {
  const photosCount = media.filter((item) => item.mediaType === 'Photo').length;
  return { photosCount, videosCount: media.length - photosCount };
};

function groupBy<T extends Resource>(rows: Iterable<T>, keyOf: (row: T) => string): Map<string, T[]> {
  const groups = new Map<string, T[]>();
  for (const row of rows) {
    const group = groups.get(keyOf(row));
    if (group) group.push(row);
    else groups.set(keyOf(row), [row]);
  }
  return groups;
}

function countPlaces(db: Database, places: Iterable<Place>): void {
  const reviews = groupBy(db.reviews.values(), (review) => review.subjectId);
  const media = groupBy(db.media.values(), (item) => item.subjectId);
  for (const place of places) {
    const own = reviews.get(place.id) ?? [];
    const total = own.reduce((sum, review) => sum + review.rating, 0);
    const rating = own.length > 0 ? Math.round((total / own.length) * 10) / 10 : 0;
    const stars = (wanted: number) => own.filter((review) => review.rating === wanted).length;
    Object.assign(place, {
      rating,
      reviewsCount: own.length,
      fiveStarReviewsCount: stars(5),
      fourStarReviewsCount: stars(4),
      threeStarReviewsCount: stars(3),
      twoStarReviewsCount: stars(2),
      oneStarReviewsCount: stars(1),
      ...countMedia(media.get(place.id) ?? []),
    });
  }
}

function countUsers(db: Database, users: Iterable<User>): void {
  const reviews = groupBy(db.reviews.values(), (review) => review.authorId);
  const media = groupBy(db.media.values(), (item) => item.authorId);
  const lists = groupBy(db.lists.values(), (list) => list.authorId);
  const trips = groupBy(db.trips.values(), (trip) => trip.userId);
  for (const user of users) {
    const ownMedia = media.get(user.id) ?? [];
    Object.assign(user, {
      reviewsCount: reviews.get(user.id)?.length ?? 0,
      listsCount: lists.get(user.id)?.length ?? 0,
      tripsCount: trips.get(user.id)?.length ?? 0,
      mediaCount: ownMedia.length,
      ...countMedia(ownMedia),
    });
    Object.assign(user, levelBadgeOf(user));
  }
}

function countLists(db: Database): void {
  const items = groupBy(db.listItems.values(), (item) => item.listId);
  for (const list of db.lists.values()) {
    const own = items.get(list.id) ?? [];
    list.itemsCount = own.length;
    list.photoUrl = own.map((item) => db.places.get(item.campgroundId)?.photoUrl).find(Boolean) ?? null;
  }
}

interface Touched {
  placeId?: string;
  userId?: string;
  userIds?: string[];
}

/** Brings the counters of a place and of users in step with the records that belong to them. */
export function recount(db: Database, { placeId = '', userId = '', userIds = [userId] }: Touched): void {
  db.ensureReviews(placeId);
  const place = db.places.get(placeId);
  if (place) countPlaces(db, [place]);
  countUsers(
    db,
    userIds.flatMap((id) => db.users.get(id) ?? []),
  );
  countLists(db);
}

export function recountAll(db: Database): void {
  // Places whose reviews are not written yet know their figures already.
  const known = new Set([...db.reviews.values(), ...db.media.values()].map((row) => row.subjectId));
  countPlaces(
    db,
    db.places.where((place) => known.has(place.id)),
  );
  countUsers(db, db.users.values());
  countLists(db);
}
