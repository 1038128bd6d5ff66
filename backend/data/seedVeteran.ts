import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import { slugOf } from '../naming';
import { ORIGIN } from '../origin';
import type { Review } from '../types';
import { newUser } from '../users';

export const VETERAN_ID = '801';
const LISTS = 120;
/** Older ones don't count in the running contests, whose ranks stay as they are. */
const LEAST_AGE_DAYS = 90;

/** One old review of each place, if another camper wrote it. */
function findReviews(db: Database, oldEnough: string): Review[] {
  const found = new Map<string, Review>();
  for (const review of db.reviews.values()) {
    const isSample = Number(review.subjectId) < 1000 || Number(review.authorId) < 1000;
    if (!isSample && review.createdAt < oldEnough) found.set(review.subjectId, review);
  }
  return [...found.values()];
}

/** A camper with hundreds of everything, who has climbed to the top. */
export function seedVeteran(db: Database, { now }: SeedOptions): void {
  const veteran = newUser(db, {
    email: 'veteran@quarvel.test',
    fullName: 'Wren Halloway',
    password: 'campfire',
    city: 'Bend',
    region: 'OR',
    regionName: 'Oregon',
    camperType: ['tent', 'trailer'],
    instagram: '@wren.roams',
    twitter: 'wrenroams',
    website: 'wrenroams.example',
    orvo: true,
    editsCount: 64,
    totalOrvoScans: 2,
    remainingOrvoScans: 0,
  });
  Object.assign(veteran, {
    id: VETERAN_ID,
    slug: `wren-halloway-${VETERAN_ID}`,
    avatarUrl: `${ORIGIN}/avatars/${VETERAN_ID}.png`,
    createdAt: subDays(now, 3000).toISOString(),
  });
  db.users.put(veteran);

  const reviews = findReviews(db, subDays(now, LEAST_AGE_DAYS).toISOString());
  const reviewIds = new Set(reviews.map(({ id }) => id));
  for (const review of reviews) review.authorId = VETERAN_ID;
  for (const item of db.media.values())
    if (item.reviewId && reviewIds.has(item.reviewId)) item.authorId = VETERAN_ID;

  for (let index = 0; index < Math.min(LISTS, reviews.length); index += 1) {
    const title = `Road trip no. ${LISTS - index}`;
    const createdAt = subDays(now, 10 + index * 20).toISOString();
    const listId = db.nextId();
    const list = {
      title,
      description: '',
      photoUrl: null,
      itemsCount: 0,
      slug: `${slugOf(title)}-${listId}`,
    };
    db.lists.put({ id: listId, type: 'lists', ...list, authorId: VETERAN_ID, createdAt });
    for (const { subjectId } of reviews.slice(index, index + 1 + (index % 4)))
      db.listItems.put({
        id: db.nextId(),
        type: 'list-items',
        listId,
        campgroundId: subjectId,
        note: null,
        createdAt,
      });
  }
}
