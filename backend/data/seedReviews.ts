import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import { ORIGIN } from '../origin';
import type { Random } from '../random';
import type { MediaItem, Place, User } from '../types';
import { openings, type Remark, remarks, titles } from './reviewTexts';
import { REVIEWED_PLACES } from './seedPlaces';

// Most campers are content: five times out of nine the full five stars.
const ratings = [5, 5, 5, 5, 4, 4, 4, 3, 2];

const captions = [
  'Morning at camp',
  'View from our site',
  'After the rain',
  'Last light',
  'Worth the walk',
  'Our little home',
  'Site 12',
  'Coffee with a view',
  null,
  null,
  null,
  null,
];

const fits = ({ kinds, scenery }: Remark, place: Place) =>
  (!kinds || kinds.includes(place.detailedCategory)) &&
  (!scenery || scenery.includes(place.scenery as never));

/** Picks texts so that nobody repeats themselves and no place shows a sentence twice. */
function createWriter(random: Random) {
  const used = new Set<string>();
  const fresh = (texts: string[], place: Place, author: User) => {
    const unseen = texts.filter(
      (text) => !used.has(`${place.id} ${text}`) && !used.has(`${author.id} ${text}`),
    );
    const text = random.pick(unseen.length > 0 ? unseen : texts.filter((t) => !used.has(`${place.id} ${t}`)));
    if (text) used.add(`${place.id} ${text}`).add(`${author.id} ${text}`);
    return text ?? '';
  };
  return (place: Place, author: User, rating: number) => {
    const tones =
      rating >= 5 ? [1, 1, 0] : rating === 4 ? [1, 0, -1] : rating === 3 ? [1, -1, 0] : [-1, -1, 0];
    const length = random.int(1, 3);
    const sentences = tones.slice(0, length).map((tone) => {
      const texts = remarks.filter((remark) => remark.tone === tone && fits(remark, place));
      return fresh(
        texts.map(({ text }) => text),
        place,
        author,
      );
    });
    const opening = fresh(openings[rating] as string[], place, author);
    return [opening, ...sentences].filter(Boolean).join(' ').replaceAll('{town}', place.city);
  };
}

export function seedReviews(db: Database, random: Random, authors: User[], { now }: SeedOptions): void {
  const write = createWriter(random);
  const places = db.places.all().slice(0, REVIEWED_PLACES);
  for (const [index, place] of places.entries()) {
    if (place.type !== 'campgrounds') continue;
    // Every twelfth place is a famous one, and a few have not been reviewed yet.
    const famous = index % 12 === 0 && place.detailedCategory !== 'overnight_parking';
    const count = famous ? random.int(14, 22) : index % 17 === 5 ? 0 : random.int(1, 7);
    for (const author of random.sample(authors, count)) {
      const rating = random.pick(ratings);
      const daysAgo = Math.floor(900 * random.next() ** 1.6) + 1;
      const createdAt = subDays(now, daysAgo).toISOString();
      const review = db.reviews.put({
        id: db.nextId(),
        type: 'reviews',
        rating,
        title: random.pick(titles[rating] as string[]),
        body: write(place, author, rating),
        month: createdAt.slice(5, 7),
        site: random.chance(0.5) ? String(random.int(1, 80)) : null,
        createdAt,
        authorId: author.id,
        subjectId: place.id,
        subjectType: 'Campground',
      });
      const photos = random.chance(0.45) ? random.int(1, 3) : 0;
      for (let order = 0; order < photos; order += 1) {
        addPhoto(db, place, {
          authorId: author.id,
          reviewId: review.id,
          reviewMediaOrder: order,
          createdAt,
          caption: random.pick(captions),
        });
      }
    }
    const official = addPhoto(db, place, {
      authorId: authors[0]?.id as string,
      official: true,
      featured: true,
      createdAt: subDays(now, 1000).toISOString(),
    });
    official.mediaUrl = place.photoUrl;
  }
}

function addPhoto(db: Database, place: Place, values: Partial<MediaItem>): MediaItem {
  const id = db.nextId();
  return db.media.put({
    id,
    type: 'media-items',
    mediaType: 'Photo',
    mediaUrl: `${ORIGIN}/photos/${place.scenery}-${id}.png`,
    media: { id },
    caption: null,
    width: 1200,
    height: 800,
    subjectId: place.id,
    subjectType: 'Campground',
    reviewId: null,
    reviewMediaOrder: null,
    official: false,
    featured: false,
    ...values,
  } as MediaItem);
}
