/** @jest-environment node */
import { createHash } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { unzipSync } from 'fflate';
import initSqlJs, { type Database } from 'sql.js';
import { createServer } from '../server';
import { type Client, createClient } from '../testClient';

let app: FastifyInstance;
let call: Client;

beforeAll(async () => {
  app = await createServer({ places: 600 });
  call = createClient(await app.listen({ port: 0 }));
  await call.signIn('member@quarvel.test');
});
afterAll(() => app.close());

interface Link {
  sha256: string;
  size: number;
  'signed-url': string;
}

const getLink = async (): Promise<Link> => (await call('GET', 'offline-db-links/3')).body.data.attributes;
const download = async (link: Link) => new Uint8Array(await (await fetch(link['signed-url'])).arrayBuffer());
const sha256Of = (data: Uint8Array) => createHash('sha256').update(data).digest('hex');

async function open(archive: Uint8Array): Promise<Database> {
  const SQL = await initSqlJs();
  return new SQL.Database(unzipSync(archive)['cairnly.db3']);
}
const rowsOf = (db: Database, query: string) => db.exec(query)[0]?.values ?? [];

test('only members get the database; it fits its checksum and holds what the server answers', async () => {
  await call.signIn('camper@quarvel.test');
  expect((await call('GET', 'offline-db-links/2')).status).toBe(403);
  await call.signIn('member@quarvel.test');
  const link = await getLink();
  const archive = await download(link);
  expect([sha256Of(archive), archive.length]).toEqual([link.sha256, link.size]);

  const db = await open(archive);
  expect(rowsOf(db, "SELECT name FROM places_fts WHERE name MATCH '*moa*'")).toEqual([['Moab']]);
  const search = 'filter[search][booking_method]=instant&filter[search][features]=pets_allowed';
  const { data } = (await call('GET', `locations/search-results?page[size]=1000&${search}`)).body;
  const found = rowsOf(
    db,
    `SELECT id FROM campgrounds WHERE pets_allowed = 't'
     AND EXISTS (SELECT 1 FROM json_each(location_types) WHERE value = 'instant')`,
  );
  const online = data.map((row: { attributes: object }) => String(Object.values(row.attributes)[0]));
  expect(found.flat().sort()).toEqual(online.sort());

  // Also of places whose reviews nobody has read yet on the server.
  const [[id] = []] = rowsOf(
    db,
    'SELECT id FROM campgrounds WHERE reviews_count = 5 ORDER BY CAST(id AS INTEGER) DESC LIMIT 1',
  );
  const reviews = (await call('GET', `campgrounds/${id}/reviews`)).body.data;
  expect(rowsOf(db, `SELECT id, body FROM reviews WHERE subject_id = '${id}' ORDER BY id`)).toEqual(
    reviews.map(({ id, attributes }: { id: string; attributes: { body: string } }) => [id, attributes.body]),
  );
  db.close();
});

test('a newer version, and everything that can be wrong with a download, can be switched on', async () => {
  const switchOn = (switches: object) => call('POST', '/__test/offline-database', switches);
  await switchOn({ version: '1.8.2' });
  const newer = await open(await download(await getLink()));
  expect(rowsOf(newer, 'SELECT major, minor, build FROM version')).toEqual([[1, 8, 2]]);

  await switchOn({ broken: 'checksum' });
  const wrong = await getLink();
  expect(sha256Of(await download(wrong))).not.toBe(wrong.sha256);

  await switchOn({ broken: 'archive' });
  const half = await getLink();
  const archive = await download(half);
  expect(sha256Of(archive)).toBe(half.sha256);
  expect(() => unzipSync(archive)).toThrow();

  await switchOn({ broken: 'database' });
  const noDatabase = await open(await download(await getLink()));
  expect(() => noDatabase.exec('SELECT * FROM version')).toThrow();

  await switchOn({ broken: 'transfer' });
  await expect(download(await getLink())).rejects.toThrow();

  await call('POST', '/__test/reset');
  await call.signIn('member@quarvel.test');
  const whole = await getLink();
  expect(sha256Of(await download(whole))).toBe(whole.sha256);
});
