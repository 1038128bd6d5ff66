import { zipSync } from 'fflate';
import memoize from 'lodash/memoize';
import initSqlJs, { type Database as SqlDatabase, type SqlValue } from 'sql.js';
import type { Database, SeedOptions } from '../database';
import { kebab } from '../naming';
import { ORIGIN } from '../origin';
import type { Values } from '../types';
import { campgroundRow } from './campgroundRow';

export const DB_NAME = 'cairnly.db3';

export interface ArchiveOptions {
  /** Completes the addresses of pictures. */
  origin: string;
  /** Such as 1.7.0. */
  version: string;
}

export type ArchiveRequest = ArchiveOptions & SeedOptions;

function typeOf(rows: Values[], column: string): string {
  const values = rows.map((row) => row[column]).filter((value) => value !== null && value !== undefined);
  if (values.length === 0 || !values.every((value) => typeof value === 'number')) return 'TEXT';
  return values.every(Number.isInteger) ? 'INTEGER' : 'REAL';
}

function insertAll(sql: SqlDatabase, table: string, rows: Values[]): void {
  const columns = Object.keys(rows[0] ?? {});
  const extras: Record<string, string> = { id: ' PRIMARY KEY', name: table === 'users' ? '' : ' NOT NULL' };
  const defined = columns.map((column) => `"${column}" ${typeOf(rows, column)}${extras[column] ?? ''}`);
  sql.run(`CREATE TABLE ${table} (${defined.join(', ')})`);
  const insert = sql.prepare(`INSERT INTO ${table} VALUES (${columns.map(() => '?').join(', ')})`);
  for (const row of rows) insert.run(columns.map((column) => (row[column] ?? null) as SqlValue));
  insert.free();
}

function addFullText(sql: SqlDatabase, table: string): void {
  sql.run(`CREATE VIRTUAL TABLE ${table}_fts USING fts4(id, name, notindexed=id)`);
  sql.run(`INSERT INTO ${table}_fts SELECT id, name FROM ${table}`);
}

const columnOf = memoize((name: string) => kebab(name).replaceAll('-', '_'));

/** Some attributes of a record under the names of columns. */
const pick = (row: object, names: string[]): Values =>
  Object.fromEntries(names.map((name) => [columnOf(name), (row as Values)[name]]));

const reviewColumns = 'id subjectId authorId rating title body month site createdAt'.split(' ');
const userColumns =
  'id name firstName lastName slug avatarUrl bio city region createdAt reviewsCount photosCount'.split(' ');

function placeRows(db: Database): Values[] {
  const rowsOf = (type: string, kind: string) =>
    db
      .other(type)
      .all()
      .map((row) => ({ ...pick(row, ['id', 'name', 'latitude', 'longitude', 'region']), type: kind }));
  return [...rowsOf('places', 'city'), ...rowsOf('administrative-areas', 'admin_area')];
}

/** Builds the campground database that members take along, zipped. */
export async function buildArchive(db: Database, { origin, version }: ArchiveOptions): Promise<Uint8Array> {
  const SQL = await initSqlJs();
  const sql = new SQL.Database();
  const withOrigin = (rows: Values[], column: string) => {
    for (const row of rows) row[column] = (row[column] as string | null)?.replace(ORIGIN, origin) ?? null;
    return rows;
  };

  sql.run('BEGIN');
  const [major, minor, build] = version.split('.').map(Number);
  insertAll(sql, 'version', [{ major, minor, build, created_at: db.now.toISOString() }]);
  const campgrounds = db.places.where(({ type }) => type === 'campgrounds');
  insertAll(sql, 'campgrounds', withOrigin(campgrounds.map(campgroundRow), 'photo_url'));
  insertAll(sql, 'places', placeRows(db));
  insertAll(
    sql,
    'reviews',
    db.reviews.all().map((review) => pick(review, reviewColumns)),
  );
  insertAll(
    sql,
    'users',
    withOrigin(
      db.users.all().map((user) => pick(user, userColumns)),
      'avatar_url',
    ),
  );
  sql.run('CREATE INDEX campgrounds_area ON campgrounds (latitude, longitude)');
  sql.run('CREATE INDEX reviews_subject ON reviews (subject_id)');
  sql.run('CREATE INDEX reviews_author ON reviews (author_id)');
  addFullText(sql, 'campgrounds');
  addFullText(sql, 'places');
  sql.run('COMMIT');
  const file = sql.export();
  sql.close();
  return zipSync({ [DB_NAME]: file });
}
