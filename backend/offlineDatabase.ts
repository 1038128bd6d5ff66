import { zipSync } from 'fflate';
import initSqlJs, { type Database as SqlDatabase, type SqlValue } from 'sql.js';
import type { Database } from './database';
import { kebab } from './naming';
import { ORIGIN } from './origin';
import { filterDefinitions } from './search/filterConfig';
import type { Place, Values } from './types';

const flag = (value: unknown) => (value ? 't' : 'f');
const cents = (price: string | null) => (price === null ? null : Math.round(Number(price) * 100));
const snake = (name: string) => kebab(name).replaceAll('-', '_');

const accommodations = [
  'cabin',
  'dispersed',
  'group',
  'horse',
  'rv',
  'standard',
  'tent',
  'tent_cabin',
  'yurt',
];
const accesses = ['boat', 'drive', 'hike', 'walk'];
const featureColumns = filterDefinitions
  .filter(({ id }) => id === 'features' || id === 'rv_features')
  .flatMap(({ options }) => options.map(({ value }) => value));

function campgroundRow(place: Place): Values {
  const types = [
    place.detailedCategory,
    place.bookingMethod,
    place.detailedCategory === 'dispersed' && !place.permitRequired ? 'no_permit_required' : null,
    place.detailedCategory === 'dispersed' ? 'car_accessible_dispersed' : null,
  ].filter(Boolean);
  const row: Values = {
    id: place.id,
    name: place.name,
    slug: place.slug,
    latitude: place.latitude,
    longitude: place.longitude,
    city: place.city,
    region: place.region,
    administrative_area: place.administrativeArea,
    category: place.category,
    detailed_category: place.detailedCategory,
    rating: place.rating,
    reviews_count: place.reviewsCount,
    photos_count: place.photosCount,
    price_low_cents: cents(place.priceLow),
    price_high_cents: cents(place.priceHigh),
    booking_method: place.bookingMethod,
    claimed: flag(place.claimed),
    partner: flag(place.partner),
    photo_url: place.photoUrl,
    detailed_pin_type: place.bookingMethod === 'instant' ? 'instant' : place.detailedCategory,
    location_types: JSON.stringify(types),
    max_vehicle_length_ft: place.maxVehicleLengthFt,
    description: place.description,
    phone_number: place.phoneNumber,
  };
  for (const site of accommodations) {
    row[`accommodation_${site}`] = flag(place.accommodationTypes.includes(site.replace('_', '-')));
  }
  for (const access of accesses) row[`access_${access}`] = flag(place.accessTypes.includes(`${access}-in`));
  for (const feature of featureColumns) {
    row[feature] = flag(place[feature.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase())]);
  }
  return row;
}

function insertAll(
  sql: SqlDatabase,
  table: string,
  rows: Values[],
  types: Record<string, string> = {},
): void {
  const columns = Object.keys(rows[0] ?? {});
  const defined = columns.map((column) => `"${column}" ${types[column] ?? ''}`);
  sql.run(`CREATE TABLE ${table} (${defined.join(', ')})`);
  const insert = sql.prepare(`INSERT INTO ${table} VALUES (${columns.map(() => '?').join(', ')})`);
  for (const row of rows) insert.run(columns.map((column) => (row[column] ?? null) as SqlValue));
  insert.free();
}

function fullText(sql: SqlDatabase, table: string): void {
  sql.run(`CREATE VIRTUAL TABLE ${table}_fts USING fts4(id, name, notindexed=id)`);
  sql.run(`INSERT INTO ${table}_fts SELECT id, name FROM ${table}`);
}

/** Builds the campground database that members take along, zipped. `origin` completes picture addresses. */
export async function buildOfflineArchive(db: Database, origin: string, now: Date): Promise<Uint8Array> {
  const SQL = await initSqlJs();
  const sql = new SQL.Database();
  const absolute = (value: unknown) =>
    typeof value === 'string' && value.startsWith(ORIGIN) ? value.replace(ORIGIN, origin) : value;
  const rowsOf = (rows: Values[]) =>
    rows.map((row) =>
      Object.fromEntries(Object.entries(row).map(([name, value]) => [name, absolute(value)])),
    );

  sql.run('BEGIN');
  insertAll(sql, 'version', [{ major: 1, minor: 7, build: 0, created_at: now.toISOString() }]);
  const campgrounds = db.places.where(({ type }) => type === 'campgrounds').map(campgroundRow);
  insertAll(sql, 'campgrounds', rowsOf(campgrounds), { id: 'TEXT PRIMARY KEY', name: 'TEXT NOT NULL' });
  const places = ['places', 'administrative-areas'].flatMap((type) =>
    db
      .other(type)
      .all()
      .map(({ id, name, latitude, longitude, region }) => ({
        id,
        name,
        latitude,
        longitude,
        type: type === 'places' ? 'city' : 'admin_area',
        region,
      })),
  );
  insertAll(sql, 'places', places, { id: 'TEXT PRIMARY KEY', name: 'TEXT NOT NULL' });
  const plain = (row: object, names: string[]) =>
    Object.fromEntries(names.map((name) => [snake(name), (row as Values)[name]]));
  const reviews = db.reviews
    .all()
    .map((review) =>
      plain(review, ['id', 'subjectId', 'authorId', 'rating', 'title', 'body', 'month', 'site', 'createdAt']),
    );
  insertAll(sql, 'reviews', reviews, { id: 'TEXT PRIMARY KEY' });
  const users = db.users
    .all()
    .map((user) => plain(user, ['id', 'name', 'firstName', 'lastName', 'slug', 'avatarUrl', 'reviewsCount']));
  insertAll(sql, 'users', rowsOf(users), { id: 'TEXT PRIMARY KEY' });
  sql.run('CREATE INDEX campgrounds_area ON campgrounds (latitude, longitude)');
  sql.run('CREATE INDEX reviews_subject ON reviews (subject_id)');
  sql.run('CREATE INDEX reviews_author ON reviews (author_id)');
  fullText(sql, 'campgrounds');
  fullText(sql, 'places');
  sql.run('COMMIT');
  const file = sql.export();
  sql.close();
  // A fixed date keeps the archive, and so its checksum, the same for the same data.
  return zipSync({ 'cairnly.db3': [file, { mtime: '2024-01-01' }] });
}
