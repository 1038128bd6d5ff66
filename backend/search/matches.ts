import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon';
import type { Polygon } from 'geojson';
import type { Database } from '../database';
import { milesBetween, type Point } from '../geo';
import { camel } from '../naming';
import { makeNearRoute } from '../trips/nearRoute';
import type { Place } from '../types';
import { type Criteria, centreOf, numbers, pointFrom } from './criteria';
import { isochrone } from './isochrone';

type Test = (place: Place) => boolean;

const pointOf = (place: Place): Point => [place.longitude, place.latitude];

const within = (text: string, miles: number): Test => {
  const centre = pointFrom(text);
  return (place) => centre !== null && milesBetween(centre, pointOf(place)) <= miles;
};

/** Every wanted value must apply, none of those with a leading "-" may. */
const everyValue =
  (text: string, has: (place: Place, value: string) => boolean): Test =>
  (place) =>
    text
      .split(',')
      .every((value) => (value.startsWith('-') ? !has(place, value.slice(1)) : has(place, value)));

const kindFilters = ['categories_v_2', 'free_camping_locations'];

const hasFlag = (place: Place, value: string) => place[camel(value)] === true;

const camperSites: Record<string, string[]> = {
  tent: ['tent', 'tent-cabin', 'dispersed'],
  backpacker: ['tent', 'dispersed'],
  rv: ['rv'],
  trailer: ['rv', 'tent'],
  cabin: ['cabin', 'yurt', 'tent-cabin'],
};

export const isBlocked = (place: Place, { startDate, endDate }: Criteria): boolean | null => {
  if (!place.blockedDates || !startDate || !endDate) return null;
  return place.blockedDates.some((date) => date >= startDate && date < endDate);
};

function driveTimeTest(text: string): Test {
  const origin = pointFrom(text);
  const duration = text.split(',')[2];
  if (!origin || !duration || duration === 'any') return () => true;
  const area: Polygon = { type: 'Polygon', coordinates: [isochrone(origin, duration)] };
  return (place) => booleanPointInPolygon(pointOf(place), area);
}

function bboxTest(text: string): Test {
  const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = numbers(text);
  const [west, east] = x1 < x2 ? [x1, x2] : [x2, x1];
  const [south, north] = y1 < y2 ? [y1, y2] : [y2, y1];
  return ({ longitude, latitude }) =>
    longitude >= west && longitude <= east && latitude >= south && latitude <= north;
}

/** Details of dispersed camping leave other kinds of place alone, if such were asked for. */
function dispersedTest(text: string, { filters }: Criteria): Test {
  const wanted = text.split(',');
  const hasKinds = kindFilters.some((name) => filters[name]);
  return (place) =>
    (hasKinds && place.detailedCategory !== 'dispersed') ||
    (place.detailedCategory === 'dispersed' &&
      (!wanted.includes('car_accessible_dispersed') || place.accessTypes.includes('drive-in')) &&
      (!wanted.includes('no_permit_required') || place.permitRequired !== true));
}

const MILES_FROM_ROUTE = 25;

function alongRoute(db: Database, part: { tripId?: string; segmentFrom?: string }): Test {
  const isNear = makeNearRoute(db, part, MILES_FROM_ROUTE);
  return (place) => isNear(pointOf(place));
}

const tests: Record<string, (value: string, criteria: Criteria, db: Database) => Test> = {
  id: (value) => {
    const ids = value.split(',');
    return (place) => ids.includes(place.id);
  },
  slug: (value) => (place) => place.slug === value,
  bbox: bboxTest,
  region: (value) => {
    const regions = value.split(',');
    return (place) => regions.includes(place.region);
  },
  around: (value) => within(value, 45),
  near: (value) => within(value, 45),
  origin: (value) => within(value, 150),
  at: (value) => within(value, 0.3),
  admin_area: (value) => (place) =>
    place.administrativeAreaId === value || place.administrativeArea === value,
  drive_time: driveTimeTest,
  trip_route: (value, _criteria, db) => alongRoute(db, { tripId: value }),
  trip_segment: (value, _criteria, db) => alongRoute(db, { segmentFrom: value }),
  rating: (value) => (place) => place.rating >= Number(value),
  max_vehicle_length: (value) => (place) =>
    (place.maxVehicleLengthFt ?? 0) >= Number(value.replace(/\D/g, '')),
  accommodations: (value) =>
    everyValue(value, (place, site) => place.accommodationTypes.includes(site.replaceAll('_', '-'))),
  access: (value) =>
    everyValue(value, (place, access) => place.accessTypes.includes(`${access.replace('-in', '')}-in`)),
  features: (value) => everyValue(value, hasFlag),
  rv_features: (value) => everyValue(value, hasFlag),
  advanced_dispersed: dispersedTest,
  booking_method: (value) => (place) => value.split(',').includes(String(place.bookingMethod)),
  // "ridb" stands for the public campgrounds of the national reservation system.
  bookable: (value) => (place) =>
    value === 'ridb'
      ? place.detailedCategory === 'public'
      : value.split(',').includes(String(place.bookingMethod)),
  camper_types: (value) => {
    const sites = value.split(',').flatMap((type) => camperSites[type] ?? []);
    return (place) => sites.length === 0 || place.accommodationTypes.some((site) => sites.includes(site));
  },
  quarvel_alerts: () => (place) => place.eligibleForScanning,
  partner: () => (place) => Boolean(place.partner),
  pioneer: () => (place) => place.type === 'campgrounds' && place.reviewsCount === 0,
  available: (_value, criteria) => (place) => isBlocked(place, criteria) !== true,
};

const otherFilters = ['start_date', 'end_date', 'recommended', ...kindFilters];

export const isKnownFilter = (name: string) => name in tests || otherFilters.includes(name);

/** Kinds of place are alternatives; water and dump stations show only when asked for. */
function kindTest({ filters }: Criteria): Test {
  const kinds = kindFilters.flatMap((name) => filters[name]?.split(',') ?? []);
  const wanted = kinds.filter(Boolean);
  if (filters.id || filters.slug) return () => true;
  if (wanted.length > 0) return (place) => wanted.includes(place.detailedCategory);
  return (place) => place.type === 'campgrounds';
}

const score = ({ rating, reviewsCount, bookingMethod }: Place) =>
  rating * Math.log2(reviewsCount + 2) + (bookingMethod === 'instant' ? 2 : 0);

export function searchPlaces(db: Database, criteria: Criteria): Place[] {
  const active = Object.entries(criteria.filters).flatMap(([name, value]) => {
    const test = tests[name]?.(value, criteria, db);
    return test ? [test] : [];
  });
  active.push(kindTest(criteria));
  const found = db.places.where((place) => active.every((test) => test(place)));
  return sortPlaces(found, criteria);
}

function sortPlaces(places: Place[], criteria: Criteria): Place[] {
  const centre = centreOf(criteria);
  const distance = (place: Place) => (centre ? milesBetween(centre, pointOf(place)) : 0);
  const orders: Record<string, (a: Place, b: Place) => number> = {
    recommended: (a, b) => score(b) - score(a),
    'name-raw': (a, b) => a.name.localeCompare(b.name),
    '-reviews-count': (a, b) => b.reviewsCount - a.reviewsCount,
    '-rating,-reviews-count': (a, b) => b.rating - a.rating || b.reviewsCount - a.reviewsCount,
  };
  if (criteria.sort !== 'distance' && !criteria.filters.at) {
    return places.sort(orders[criteria.sort ?? 'recommended'] ?? orders.recommended);
  }
  return places
    .map((place) => ({ place, miles: distance(place) }))
    .sort((a, b) => a.miles - b.miles)
    .map(({ place }) => place);
}
