import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import memoize from 'lodash/memoize';
import type { Point } from '../geo';
import { slugOf } from '../naming';
import { ORIGIN } from '../origin';
import type { Random } from '../random';
import type { AnyResource, LocationType, Place } from '../types';
import { contactOf } from './contacts';
import { describePlace } from './descriptions';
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

export const types: Record<string, LocationType> = { water: 'water-stations', dump: 'dump-stations' };
const categories: Record<string, string> = {
  dispersed: 'dispersed',
  overnight_parking: 'overnight_parking',
  water: 'water_station',
  dump: 'dump_station',
};

const calendarOf = memoize(
  (now: Date) => ({ nights: nightsFrom(now), horizon: format(addMonths(now, 6), 'yyyy-MM-dd') }),
  Number,
);

export interface PlaceSeed {
  id: string;
  name: string;
  kind: string;
  town: TownSeed;
  /** The record of the public land nearby. */
  area?: AnyResource;
  point: Point;
  /** From the town. */
  miles: number;
  isPictured: boolean;
  now: Date;
}

/** A believable place of its kind: everything that a page can show, drawn by lot. */
export function buildPlace(random: Random, seed: PlaceSeed): Place {
  const { id, name, kind, town, miles, isPictured, now } = seed;
  const [longitude, latitude] = seed.point.map((value) => Math.round(value * 1e5) / 1e5) as Point;
  const { nights, horizon } = calendarOf(now);
  const onPublicLand = kind === 'public' || kind === 'dispersed';
  const area = onPublicLand ? seed.area : undefined;
  const accommodationTypes = accommodationsOf(random, kind);
  const accessTypes = accessOf(random, kind);
  return {
    id,
    type: types[kind] ?? 'campgrounds',
    name,
    slug: `${slugOf(name)}-${id}`,
    category: categories[kind] ?? 'established',
    detailedCategory: kind,
    latitude,
    longitude,
    coordinates: { type: 'Point', coordinates: [longitude, latitude] },
    generalLocation: false,
    city: town.name,
    region: town.region,
    regionName: regionNames[town.region] as string,
    administrativeArea: area?.name ?? null,
    administrativeAreaId: area?.id ?? null,
    operatorId: area?.operatorId ?? null,
    scenery: town.scenery,
    rating: 0,
    reviewsCount: 0,
    photosCount: 0,
    videosCount: 0,
    photoUrl: isPictured ? `${ORIGIN}/photos/${town.scenery}-${id}.png` : null,
    description: describePlace(random, {
      kind,
      scenery: town.scenery,
      town: town.name,
      area: town.area,
      miles,
    }),
    aiDescription: null,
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
    permitRequired: onPublicLand ? kind === 'dispersed' && random.chance(0.2) : null,
    accessTypes,
    accommodationTypes,
    maxVehicleLengthFt: accommodationTypes.includes('rv') ? random.pick([20, 25, 30, 35, 40, 45]) : null,
    seasonStart: town.scenery === 'mountain' ? '--05-15' : '--01-01',
    seasonEnd: town.scenery === 'mountain' ? '--10-15' : '--12-31',
    ...contactOf(random, { name, kind, town, miles }),
    ...priceOf(random, kind),
    ...bookingOf(random, kind, nights, horizon),
    ...amenitiesOf(random, kind, town),
    ...formFlags(accessTypes, accommodationTypes),
  } as Place;
}
