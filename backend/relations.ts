import type { Database } from './database';
import { leaderboardOf } from './leaderboard';
import { badgesOf, levelInfoOf } from './levels';
import type { Resource, User, Values } from './types';

type Found = Resource | undefined | null | Resource[];
type Relation = (db: Database, row: Resource & Values, viewer: User | null) => Found;

const byId =
  (type: string, key: string): Relation =>
  (db, row) =>
    db.other(type).get(String(row[key]));

const mediaOf =
  (mediaType?: 'Photo' | 'Video'): Relation =>
  (db, row) =>
    db.media.where(
      (item) =>
        (row.type === 'reviews' ? item.reviewId : item.subjectId) === row.id &&
        (!mediaType || item.mediaType === mediaType),
    );

/** The record that a `subjectId` or `destinationId` names: places share one id space with everything else. */
const anySubject =
  (key: string): Relation =>
  (db, row) => {
    const id = String(row[key]);
    return db.places.get(id) ?? db.other('places').get(id) ?? db.other('fuel-stations').get(id);
  };

const relations: Record<string, Relation> = {
  author: (db, row) => db.users.get(String(row.authorId)),
  subject: anySubject('subjectId'),
  campground: anySubject('campgroundId'),
  destination: anySubject('destinationId'),
  origin: anySubject('originId'),
  'media-items': mediaOf(),
  photos: mediaOf('Photo'),
  videos: mediaOf('Video'),
  operator: byId('operators', 'operatorId'),
  'administrative-area': byId('administrative-areas', 'administrativeAreaId'),
  alerts: (db, row) =>
    db
      .other('alerts')
      .all()
      .filter((alert) => alert.campgroundId === row.id),
  badges: (db, row) => badgesOf(db.users.get(row.id)),
  'user-level-info': (db, row) => levelInfoOf(db.users.get(row.id)),
  vehicle: byId('vehicles', 'vehicleId'),
  leaderboard: (db, row, viewer) => leaderboardOf(db, row.id, viewer?.id),
};

/** The records that `include=name` adds for `row`. */
export function related(db: Database, row: Resource, name: string, viewer: User | null): Resource[] {
  const found = relations[name]?.(db, row as Resource & Values, viewer);
  if (!found) return [];
  return Array.isArray(found) ? found : [found];
}
