import { subDays } from 'date-fns/subDays';
import type { Database } from '../database';
import { ORIGIN } from '../origin';
import { createRandom, type Random, seedOf } from '../random';
import type { MediaItem, Place, User } from '../types';
import { titles } from './reviewTexts';
import { createWriter, type ReviewWriter } from './reviewWriter';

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

interface Visit {
  rating: number;
  photos: number;
  hasVideo: boolean;
}

const randomOf = ({ slug }: Place) => createRandom(seedOf(slug));

const imagineVisits = (random: Random, count: number): Visit[] =>
  Array.from({ length: count }, () => ({
    rating: random.pick(ratings),
    photos: random.chance(0.4) ? random.int(1, 3) : 0,
    hasVideo: random.chance(0.02),
  }));

/** A few places have many reviews, and a third has none. */
const imagineCount = (random: Random) => Math.floor(18 * random.next() ** 2.6);

/** What the search tells of a place whose reviews are not written yet. */
export function imagineFigures(place: Place) {
  const random = randomOf(place);
  const visits = imagineVisits(random, imagineCount(random));
  const total = visits.reduce((sum, { rating }) => sum + rating, 0);
  return {
    rating: visits.length > 0 ? Math.round((total / visits.length) * 10) / 10 : 0,
    reviewsCount: visits.length,
    photosCount: visits.reduce((sum, { photos }) => sum + photos, place.photoUrl ? 1 : 0),
    videosCount: visits.filter(({ hasVideo }) => hasVideo).length,
  };
}

/** Ids follow from the place's, so that they are the same in whatever order pages are opened. */
const REVIEW_IDS = 1000;
const MEDIA_IDS = 100;
export const placeOfReviewId = (id: string) => String(Math.floor(Number(id) / REVIEW_IDS));
export const placeOfMediaId = (id: string) => String(Math.floor(Number(id) / REVIEW_IDS / MEDIA_IDS));

/** Eleven letters, digits and signs, as the video host names its videos. */
export const videoIdOf = (id: string) => `qv_${id.padStart(8, '0').slice(-8)}`;
export const videoUrlOf = (id: string) => `https://www.youtube.com/watch?v=${videoIdOf(id)}`;

export function addMedia(db: Database, place: Place, values: Partial<MediaItem> & { id: string }): MediaItem {
  const { id, mediaType = 'Photo' } = values;
  const isVideo = mediaType === 'Video';
  const portrait = Number(id) % 5 === 3;
  return db.media.put({
    type: 'media-items',
    mediaType,
    mediaUrl: isVideo ? videoUrlOf(id) : `${ORIGIN}/photos/${place.scenery}-${id}.png`,
    media: { id: isVideo ? videoIdOf(id) : id },
    caption: null,
    width: portrait ? 800 : 1200,
    height: portrait ? 1200 : 800,
    subjectId: place.id,
    subjectType: 'Campground',
    reviewId: null,
    reviewMediaOrder: null,
    official: false,
    featured: false,
    ...values,
  } as MediaItem);
}

interface Writing {
  authors: User[];
  now: Date;
  /** Without it the number that `imagineFigures` told. */
  count?: number;
  /** The reviews are spread over so many days, the last one ending so many days ago. */
  days?: [newest: number, oldest: number];
  writer?: ReviewWriter;
}

/** Writes the reviews of a place with their photos and videos, always the same for the same place. */
export function writeReviews(db: Database, place: Place, options: Writing): void {
  const { authors, now, days: [newest, oldest] = [60, 900], writer = createWriter() } = options;
  const random = randomOf(place);
  const visits = imagineVisits(random, options.count ?? imagineCount(random));
  const firstId = Number(place.id) * REVIEW_IDS;
  random.sample(authors, visits.length).forEach((author, index) => {
    const { rating, photos, hasVideo } = visits[index] as Visit;
    const createdAt = subDays(
      now,
      Math.round(newest + (oldest - newest) * random.next() ** 1.6),
    ).toISOString();
    const id = String(firstId + index + 1);
    db.reviews.put({
      id,
      type: 'reviews',
      rating,
      title: random.pick(titles[rating] as string[]),
      body: writer(random, place, author, rating),
      month: Number(createdAt.slice(5, 7)),
      site: random.chance(0.5) ? String(random.int(1, 80)) : null,
      createdAt,
      authorId: author.id,
      subjectId: place.id,
      subjectType: 'Campground',
    });
    for (let order = 0; order < photos + Number(hasVideo); order += 1) {
      addMedia(db, place, {
        id: String(Number(id) * MEDIA_IDS + order),
        mediaType: order < photos ? 'Photo' : 'Video',
        authorId: author.id,
        reviewId: id,
        reviewMediaOrder: order,
        createdAt,
        caption: random.pick(captions),
      });
    }
  });
  if (!place.photoUrl) return;
  addMedia(db, place, {
    id: String(firstId * MEDIA_IDS),
    mediaUrl: place.photoUrl,
    authorId: authors[0]?.id,
    official: true,
    featured: true,
    createdAt: subDays(now, 1000).toISOString(),
  });
}
