import deburr from 'lodash/deburr';
import partition from 'lodash/partition';
import { regionNames } from '../data/regions';
import type { Database } from '../database';
import { milesBetween, type Point } from '../geo';
import { type Query, queryText } from '../jsonApi';
import type { Place, Values } from '../types';

export type AutocompleteEndpoint = 'unified' | 'campgrounds' | 'cities' | 'places' | 'addresses';

const LENGTH = 10;

const campgroundRow = (place: Place): Values => ({
  id: place.id,
  type: 'campground',
  name: place.name,
  slug: place.slug,
  region: place.region,
  region_name: place.regionName,
  coordinates: { lat: place.latitude, lon: place.longitude },
  photo_url: place.photoUrl,
  rating: place.rating,
  reviews_count: place.reviewsCount,
});

const placeRow = (row: Values, placeType: string): Values => ({
  id: row.id,
  type: 'place',
  place_type: placeType,
  name: row.name,
  region: row.region,
  region_name: row.regionName,
  coordinates: { lat: row.latitude, lon: row.longitude },
});

/** States have no record of their own: they stand in the middle of their towns. */
function stateRows(db: Database): Values[] {
  const towns = db.other('places').all();
  return Object.entries(regionNames).map(([id, name]) => {
    const own = towns.filter((town) => town.region === id);
    const middle = (key: string) => own.reduce((sum, town) => sum + Number(town[key]), 0) / (own.length || 1);
    return placeRow(
      {
        id,
        name,
        region: id,
        regionName: name,
        latitude: middle('latitude'),
        longitude: middle('longitude'),
      },
      'state',
    );
  });
}

const streets = ['Main Street', 'Lake Road', 'Old Mill Road'];

function addressRows(db: Database, typed: string): Values[] {
  const [, number = '100', rest = ''] = /^(\d+)?\s*(.*)$/.exec(typed) ?? [];
  const towns = db.other('places').all();
  return streets
    .filter((street) => !rest || street.toLowerCase().startsWith(rest.toLowerCase().slice(0, 4)))
    .flatMap((street, at) =>
      towns.slice(at, at + 3).map((town) => {
        const address = `${number} ${street}`;
        const row = placeRow({ ...town, id: `${town.id}-${at}-${number}`, name: address }, 'address');
        return { ...row, address: `${address}, ${town.name}, ${town.region}`, city: town.name };
      }),
    );
}

/** How names are compared: accents and apostrophes are seldom typed. */
const plain = (text: string) =>
  deburr(text)
    .replace(/['’ʻ.]/g, '')
    .toLowerCase();

/** Names that begin with the typed text come before those with a later word that does. */
function rank(name: string, typed: string): number {
  const text = plain(name);
  if (text.startsWith(typed)) return 2;
  return text.includes(` ${typed}`) ? 1 : 0;
}

export function autocomplete(db: Database, endpoint: AutocompleteEndpoint, query: Query): Values[] {
  const typed = plain(queryText(query, 'q') ?? '').trim();
  const campgrounds = () => db.places.where(({ type }) => type === 'campgrounds');
  if (queryText(query, 'recommended')) {
    const here: Point = [Number(queryText(query, 'lon')), Number(queryText(query, 'lat'))];
    const worth = (place: Place) =>
      place.rating * 10 -
      (here[0] && here[1] ? milesBetween(here, [place.longitude, place.latitude]) / 5 : 0);
    return campgrounds()
      .map((place) => ({ place, worth: worth(place) }))
      .sort((a, b) => b.worth - a.worth)
      .slice(0, LENGTH)
      .map(({ place }) => campgroundRow(place));
  }
  if (!typed) return [];

  const wants = (...endpoints: AutocompleteEndpoint[]) => endpoints.includes(endpoint);
  const scannable = queryText(query, 'quarvel_alerts_mode');
  const rows = [
    ...(wants('unified', 'places') ? stateRows(db) : []),
    ...(wants('unified', 'places', 'cities', 'addresses')
      ? db
          .other('places')
          .all()
          .map((row) => placeRow(row, 'city'))
      : []),
    ...(wants('unified', 'places')
      ? db
          .other('administrative-areas')
          .all()
          .map((row) => placeRow(row, 'admin_area'))
      : []),
    ...(wants('unified', 'campgrounds')
      ? campgrounds()
          .filter((place) => !scannable || place.eligibleForScanning)
          .map(campgroundRow)
      : []),
  ];
  const found = rows
    .map((row) => ({ row, rank: rank(String(row.name), typed) }))
    .filter((entry) => entry.rank > 0)
    .sort((a, b) => b.rank - a.rank)
    .map(({ row }) => row);
  const [places, camps] = partition(found, (row) => row.type === 'place');
  // Many cities begin alike: half of the list stays free for campgrounds.
  const surplus = new Set(places.slice(Math.max(LENGTH / 2, LENGTH - camps.length)));
  const addresses = wants('addresses') || queryText(query, 'include_addresses') ? addressRows(db, typed) : [];
  return [
    ...found.filter((row) => !surplus.has(row)).slice(0, LENGTH),
    ...(/^\d/.test(typed) ? addresses : []),
  ];
}
