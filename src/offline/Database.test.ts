import { files } from '@/platform/files';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { BACKUP_DB_DIR, LOCAL_DB_PATH } from '@/services/paths';
import { Database } from './Database';
import { placeSampleDatabase } from './testing/placeSampleDatabase';

let exception: jest.SpyInstance;
const reports = () => exception.mock.calls.map(([name, , params, level]) => [name, params, level]);

beforeAll(() => placeSampleDatabase());
beforeEach(() => {
  exception = jest.spyOn(AnalyticsService, 'exception').mockClear();
});
afterEach(() => Database.close());

test('statements run with bound values; the file is opened when first needed', async () => {
  const statement = 'SELECT id, name FROM places WHERE name = ? ORDER BY id';
  expect(await Database.exec(statement, (row) => row.name, ['Moab'])).toEqual(['Moab']);
  expect(await Database.exec(statement, undefined, ["' OR 1 = 1 --"])).toEqual([]);
  await Database.close();
  await Database.close();
  const fullText = 'SELECT name FROM places_fts WHERE name MATCH ?';
  expect(await Database.exec(fullText, undefined, ['"moa*"'])).toEqual([{ name: 'Moab' }]);
  const fromJson = 'SELECT value FROM json_each(?) ORDER BY value DESC';
  expect(await Database.exec(fromJson, ({ value }) => value, ['[1, 2]'])).toEqual([2, 1]);
  expect(await Database.version()).toEqual({ version: '1.7.0', createdAt: expect.any(Number) });
  expect(reports()).toEqual([]);
});

test('a failure is reported and answered with nothing', async () => {
  expect(await Database.exec('SELECT nonsense')).toEqual([]);
  const fail = () => {
    throw new Error('no');
  };
  expect(await Database.exec('SELECT 1', fail)).toEqual([]);
  expect(reports()).toEqual([
    ['db_exec_error', {}, 'debug'],
    ['db_exec_error', {}, 'debug'],
  ]);
});

test('a file that is replaced while it is being opened is never read again', async () => {
  const aside = `${BACKUP_DB_DIR}/aside`;
  const early = Database.version();
  await Database.close();
  await files.move(LOCAL_DB_PATH, aside);
  await files.writeText(LOCAL_DB_PATH, 'no database');
  const [opened, late] = await Promise.all([Database.open(), Database.version(), early]);
  expect([Boolean(opened), late, await Database.version()]).toEqual([true, undefined, undefined]);
  await Database.close();

  await files.remove(LOCAL_DB_PATH);
  expect(await Database.open()).toBeUndefined();
  expect(await files.exists(LOCAL_DB_PATH)).toBe(false);
  expect(reports()).toContainEqual(['db_open_error', {}, 'debug']);

  await files.move(aside, LOCAL_DB_PATH);
  expect((await Database.version())?.version).toBe('1.7.0');
});
