import type { Database, SeedOptions } from '../database';
import { type Point, pointAt } from '../geo';
import type { Random } from '../random';
import { buildPlace, types } from './buildPlace';
import { isOnLand } from './land';
import { placeName } from './names';
import type { TownSeed } from './towns';
import { imagineFigures } from './writeReviews';

/** The first places are the ones with reviews and pictures. */
export const REVIEWED_PLACES = 400;

// How often each kind turns up: sixteen places pass before the pattern starts again.
const kinds = [
  'public',
  'private',
  'dispersed',
  'rv_park',
  'public',
  'public',
  'overnight_parking',
  'private',
  'dump',
  'public',
  'rv_park',
  'dispersed',
  'water',
  'private',
  'public',
  'dispersed',
];

function pointNear(random: Random, town: TownSeed, index: number): { point: Point; miles: number } {
  const centre: Point = [town.longitude, town.latitude];
  for (let tries = 0; tries < 20; tries += 1) {
    const miles = index < REVIEWED_PLACES ? random.between(1.5, 16) : 110 * Math.sqrt(random.next());
    const point = pointAt(centre, miles, random.between(0, 360));
    if (isOnLand(point, town.region)) return { point, miles: Math.round(miles) };
  }
  return { point: centre, miles: 0 };
}

export function seedPlaces(db: Database, random: Random, towns: TownSeed[], options: SeedOptions): void {
  const taken = new Set<string>();
  const areas = new Map([...db.other('administrative-areas').values()].map((area) => [area.name, area]));
  for (let index = 0; index < options.places; index += 1) {
    const town = towns[index % towns.length] as TownSeed;
    const kind = kinds[(index + Math.floor(index / towns.length)) % kinds.length] as string;
    const { point, miles } = pointNear(random, town, index);
    const isReviewed = index < REVIEWED_PLACES;
    const place = buildPlace(random, {
      id: db.nextId(),
      name: placeName(random, town, kind, taken),
      kind,
      town,
      area: areas.get(town.area),
      point,
      miles,
      isPictured: !(kind in types) && (isReviewed || index % 4 > 0),
      now: options.now,
    });
    if (!isReviewed && place.type === 'campgrounds') Object.assign(place, imagineFigures(place));
    db.places.put(place);
  }
}
