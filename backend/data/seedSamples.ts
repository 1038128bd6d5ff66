import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';
import { questions } from '../amenityQuestions';
import type { Database, SeedOptions } from '../database';
import { pointAt } from '../geo';
import { slugOf } from '../naming';
import { ORIGIN } from '../origin';
import { createRandom, seedOf } from '../random';
import type { AnyResource, Place, Values } from '../types';
import { amenityOdds } from './amenityOdds';
import { buildPlace } from './buildPlace';
import { summarizeReviews } from './descriptions';
import { nightsFrom } from './placeFacts';
import { type Sample, samples } from './samples';
import { type Scenery, type TownSeed, towns } from './towns';
import { addMedia, writeReviews } from './writeReviews';

const MEDIA = 500;

const add = (db: Database, type: string, values: Values, id = db.nextId()) =>
  db.other(type).put({ id, type, ...values });

function findArea(db: Database, { area }: Sample, bend: TownSeed): AnyResource | undefined {
  if (!area) return undefined;
  const [name, category] = area;
  const { region, latitude, longitude } = bend;
  const known = db
    .other('administrative-areas')
    .all()
    .find((row) => row.name === name);
  return known ?? add(db, 'administrative-areas', { name, category, region, latitude, longitude });
}

/** "Juniper Bend Camp" knows every amenity, so that nothing is left to ask; "Sagebrush Corner" knows none. */
function amenitiesOf({ id }: Sample): Values {
  if (id === '901') {
    return Object.fromEntries(Object.keys(questions).map((key) => [key, key !== 'sanitaryDump']));
  }
  if (id !== '910') return {};
  return Object.fromEntries(Object.keys(amenityOdds.public ?? {}).map((key) => [key, null]));
}

function buildSample(db: Database, sample: Sample, now: Date): Place {
  const bend = towns.find(({ name }) => name === 'Bend') as TownSeed;
  const {
    id,
    name,
    kind,
    at,
    isFull,
    scenery = bend.scenery,
    isPictured = kind !== 'water' && kind !== 'dump',
  } = sample;
  const random = createRandom(seedOf(name));
  const place = buildPlace(random, {
    id,
    name,
    kind,
    town: { ...bend, scenery },
    area: findArea(db, sample, bend),
    point: pointAt([bend.longitude, bend.latitude], ...at),
    miles: at[0],
    isPictured,
    now,
  });
  const full = isFull && nightsFrom(now).filter(isFull);
  return Object.assign(place, amenitiesOf(sample), sample.facts, {
    slug: slugOf(name),
    ...(full && { blockedDates: full.map(({ date }) => date) }),
  });
}

function seedAlerts(db: Database, now: Date): void {
  const alert = (alertType: string, body: string | null, begin: number, end: number) =>
    add(db, 'alerts', {
      campgroundId: '905',
      alertType,
      body,
      beginAt: addDays(now, begin).toISOString(),
      endAt: addDays(now, end).toISOString(),
    });
  alert('closure', 'Closed for the season. Reopens in June, weather permitting.\n', -20, 90);
  alert('warning', 'The road is not plowed beyond the snow park.', -5, 60);
  alert('warning', null, -1, 30);
  alert('warning', 'This one is over and must not show.', -60, -30);
}

function seedSponsors(db: Database): void {
  const collection = (groupName: string, campgroundId: string, values: Values) =>
    add(db, 'collections', { groupName, status: 'published', campgroundIds: [campgroundId], ...values });
  const imageUrl = `${ORIGIN}/mobile/marketing_v2/tamarack_outfitters.png`;
  collection('masthead', '901', { activeSponsorName: 'Tamarack Outfitters', properties: {} });
  collection('np_guides', '907', {
    activeSponsorName: null,
    properties: { imageUrl, pageSlug: 'crater-lake' },
  });
}

function seedSignal(db: Database, now: Date): void {
  const signals: [network: string, score: number, generation: string | null, users: number][] = [
    ['tmobile', 4, '5G', 12],
    ['verizon', 2, 'LTE', 1],
    ['att', 0, null, 0],
  ];
  for (const [network, qualityScore, generation, userVerificationCount] of signals) {
    const values = { campgroundId: '908', network, qualityScore, generation, userVerificationCount };
    const lastVerifiedOn = qualityScore > 0 ? subDays(now, 9).toISOString().slice(0, 10) : null;
    add(db, 'campground-network-connectivities', { ...values, lastVerifiedOn }, `908-${network}`);
  }
}

/** Photos that came without a review, up to a round number. */
function fillGallery(db: Database, place: Place, now: Date): void {
  const count = db.media.where(({ subjectId }) => subjectId === place.id).length;
  for (let index = count; index < MEDIA; index += 1) {
    const author = db.crowd[index % db.crowd.length];
    const createdAt = subDays(now, 60 + index).toISOString();
    addMedia(db, place, { id: db.nextId(), authorId: author?.id, createdAt });
  }
}

function seedStationMedia(db: Database, now: Date): void {
  for (const [id, subjectType] of [
    ['912', 'WaterStation'],
    ['913', 'DumpStation'],
  ] as const) {
    const place = db.places.get(id) as Place;
    for (const days of [12, 80, 200]) {
      const createdAt = subDays(now, days).toISOString();
      addMedia(db, place, { id: db.nextId(), subjectType, authorId: db.crowd[days]?.id, createdAt });
    }
  }
}

export function seedSamples(db: Database, { now }: SeedOptions): void {
  for (const sample of samples) {
    const place = db.places.put(buildSample(db, sample, now));
    if (place.type !== 'campgrounds') continue;
    if (sample.reviews > 8) {
      const random = createRandom(seedOf(sample.id));
      place.aiDescription = summarizeReviews(random, place.scenery as Scenery, place.city);
    }
    writeReviews(db, place, { authors: db.crowd, now, count: sample.reviews, days: [1, 500] });
  }
  fillGallery(db, db.places.get('908') as Place, now);
  seedStationMedia(db, now);
  seedAlerts(db, now);
  seedSignal(db, now);
  seedSponsors(db);
}
