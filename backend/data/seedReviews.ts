import type { Database, SeedOptions } from '../database';
import type { Random } from '../random';
import type { Place, User } from '../types';
import { summarizeReviews } from './descriptions';
import { createWriter } from './reviewWriter';
import { REVIEWED_PLACES } from './seedPlaces';
import type { Scenery } from './towns';
import { writeReviews } from './writeReviews';

/** The first places are reviewed by the campers with a name of their own; the others wait for a reader. */
export function seedReviews(db: Database, random: Random, authors: User[], { now }: SeedOptions): void {
  const writer = createWriter();
  const summarize = (place: Place, count: number) => {
    if (count < 6) return;
    place.aiDescription = summarizeReviews(random, place.scenery as Scenery, place.city);
  };
  for (const [index, place] of db.places.all().entries()) {
    if (place.type !== 'campgrounds') continue;
    if (index >= REVIEWED_PLACES) {
      db.unread.add(place.id);
      summarize(place, place.reviewsCount);
      continue;
    }
    // Every twelfth place is a famous one, and a few have not been reviewed yet.
    const famous = index % 12 === 0 && place.detailedCategory !== 'overnight_parking';
    const count = famous ? random.int(14, 22) : index % 17 === 5 ? 0 : random.int(1, 7);
    summarize(place, count);
    writeReviews(db, place, { authors, now, count, days: [1, 900], writer });
  }
}
