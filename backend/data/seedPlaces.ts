import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import type { Database, SeedOptions } from '../database';
import { type Point, pointAt } from '../geo';
import { slugOf } from '../naming';
import { ORIGIN } from '../origin';
import type { Random } from '../random';
import type { LocationType, Place } from '../types';
import { describePlace } from './descriptions';
import { isOnLand } from './land';
import { placeName } from './names';
import {
  accessOf,
  accommodationsOf,
  amenitiesOf,
  bookingOf,
  formFlags,
  nightsFrom,
  priceOf,
} from './placeFacts';
import { regionNames } from './regions';
import type { TownSeed } from './towns';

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

const types: Record<string, LocationType> = { water: 'water-stations', dump: 'dump-stations' };
const categories: Record<string, string> = {
  dispersed: 'dispersed',
  overnight_parking: 'overnight_parking',
  water: 'water_station',
  dump: 'dump_station',
};

function pointNear(random: Random, town: TownSeed, index: number): { point: Point; miles: number } {
  const centre: Point = [town.longitude, town.latitude];
  for (let tries = 0; tries < 20; tries += 1) {
    const miles = index < REVIEWED_PLACES ? random.between(1.5, 16) : 110 * Math.sqrt(random.next());
    const point = pointAt(centre, miles, random.between(0, 360));
    if (isOnLand(point, town.region)) return { point, miles: Math.round(miles) };
  }
  return { point: centre, miles: 0 };
}

const noFigures = { rating: 0, reviewsCount: 0, photosCount: 0, videosCount: 0 };

const madeUpFigures = (random: Random) => ({
  rating: random.int(28, 50) / 10,
  reviewsCount: random.int(1, 60),
  photosCount: 0,
  videosCount: 0,
});

export function seedPlaces(db: Database, random: Random, towns: TownSeed[], options: SeedOptions): void {
  const taken = new Set<string>();
  const nights = nightsFrom(options.now);
  const horizon = format(addMonths(options.now, 6), 'yyyy-MM-dd');
  const areas = new Map([...db.other('administrative-areas').values()].map((area) => [area.name, area]));
  for (let index = 0; index < options.places; index += 1) {
    const town = towns[index % towns.length] as TownSeed;
    const kind = kinds[(index + Math.floor(index / towns.length)) % kinds.length] as string;
    const { point, miles } = pointNear(random, town, index);
    const [longitude, latitude] = point.map((value) => Math.round(value * 1e5) / 1e5) as Point;
    const name = placeName(random, town, kind, taken);
    const id = db.nextId();
    const area = areas.get(town.area);
    const onPublicLand = kind === 'public' || kind === 'dispersed';
    const accommodationTypes = accommodationsOf(random, kind);
    const accessTypes = accessOf(random, kind);
    const pictured = !(kind in types) && (index < REVIEWED_PLACES || index % 4 > 0);
    db.places.put({
      id,
      type: types[kind] ?? 'campgrounds',
      name,
      slug: `${slugOf(name)}-${id}`,
      category: categories[kind] ?? 'established',
      detailedCategory: kind,
      latitude,
      longitude,
      coordinates: { type: 'Point', coordinates: [longitude, latitude] },
      city: town.name,
      region: town.region,
      regionName: regionNames[town.region] as string,
      administrativeArea: onPublicLand ? town.area : null,
      administrativeAreaId: onPublicLand ? (area?.id ?? null) : null,
      operatorId: onPublicLand ? ((area?.operatorId as string) ?? null) : null,
      scenery: town.scenery,
      ...(index < REVIEWED_PLACES ? noFigures : madeUpFigures(random)),
      photoUrl: pictured ? `${ORIGIN}/photos/${town.scenery}-${id}.png` : null,
      description: describePlace(random, {
        kind,
        scenery: town.scenery,
        town: town.name,
        area: town.area,
        miles,
      }),
      priceLow: null,
      priceHigh: null,
      bookingMethod: null,
      bookable: false,
      partner: null,
      claimed: false,
      eligibleForAvailability: false,
      eligibleForScanning: false,
      blockedDates: null,
      availabilityHorizonEndDate: null,
      firstComeFirstServe: false,
      permitRequired: kind === 'dispersed' && random.chance(0.2),
      accessTypes,
      accommodationTypes,
      maxVehicleLengthFt: accommodationTypes.includes('rv') ? random.pick([20, 25, 30, 35, 40, 45]) : null,
      seasonStart: town.scenery === 'mountain' ? '--05-15' : '--01-01',
      seasonEnd: town.scenery === 'mountain' ? '--10-15' : '--12-31',
      phoneNumber: onPublicLand || kind in types ? null : `555${random.int(1000000, 9999999)}`,
      website: kind === 'dispersed' ? null : `https://campgrounds.example.com/${slugOf(name)}`,
      ...priceOf(random, kind),
      ...bookingOf(random, kind, nights, horizon),
      ...amenitiesOf(random, kind, town),
      ...formFlags(accessTypes, accommodationTypes),
    } as Place);
  }
}
