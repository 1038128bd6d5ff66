import { files } from '@/platform/files';
import { AnalyticsService } from './analytics/AnalyticsService';
import {
  copyFile,
  deleteAllFiles,
  deleteFile,
  deleteFiles,
  hashFile,
  makeDir,
  moveFile,
  readDir,
  readFile,
  statFile,
  writeFile,
} from './files';
import { DOCUMENT_DIR } from './paths';

const base = `${DOCUMENT_DIR}/box`;
const at = (name: string) => `${base}/${name}`;
const names = async (path: string) => (await readDir(path)).map(({ name }) => name);

let exception: jest.SpyInstance;
const reports = () => exception.mock.calls.map(([name, , params, level]) => [name, params, level]);

beforeEach(async () => {
  await deleteAllFiles(base);
  exception = jest.spyOn(AnalyticsService, 'exception').mockClear();
});

test('what is written is read back, listed and hashed', async () => {
  await writeFile(at('a'), { text: 'ä', list: [1] });
  expect(await readFile(at('a'))).toEqual({ text: 'ä', list: [1] });
  expect(await files.readText(at('a'))).toBe('{"text":"ä","list":[1]}');
  await files.writeText(at('b'), 'abc');
  expect(await hashFile(at('b'))).toBe('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
  await makeDir(at('sub/deep'));
  await files.writeText(at('sub/c'), 'c');
  expect(await names(base)).toEqual(['a', 'b']);
  expect(await statFile(at('b'))).toMatchObject({ name: 'b', path: at('b'), size: 3 });
  expect(reports()).toEqual([]);
});

test('missing paths are answered with neutral values and no report', async () => {
  expect(await readFile(at('none'))).toEqual({});
  expect(await hashFile(at('none'))).toBe('');
  expect(await statFile(at('none'))).toBeUndefined();
  expect(await statFile(base)).toBeUndefined();
  expect(await readDir(at('none'))).toEqual([]);
  expect(await copyFile(at('none'), at('x'))).toBe(false);
  expect(await moveFile(at('none'), at('x'))).toBe(false);
  await deleteFile(at('none'));
  expect(reports()).toEqual([]);
});

test('failures are reported at level debug', async () => {
  await files.writeText(at('broken'), '{"half":');
  expect(await readFile(at('broken'))).toEqual({});
  await deleteFile('');
  await writeFile(at('missing-dir/file'), 1);
  expect(reports()).toEqual([
    ['read_file_failed', { path: at('broken') }, 'debug'],
    ['delete_file_failed', { path: '' }, 'debug'],
    ['write_file_failed', { path: at('missing-dir/file') }, 'debug'],
  ]);
  expect(exception.mock.calls[1][1].message).toBe('deleteFile path undefined');
});

test('copy and move replace the destination; a move takes a whole directory along', async () => {
  await files.writeText(at('a'), 'new');
  await files.writeText(at('b'), 'old');
  expect(await copyFile(at('a'), at('b'))).toBe(true);
  expect(await files.readText(at('b'))).toBe('new');

  await makeDir(at('from/inner'));
  await files.writeText(at('from/inner/f'), 'f');
  await makeDir(at('to'));
  await files.writeText(at('to/stale'), 's');
  expect(await moveFile(at('from'), at('to'))).toBe(true);
  expect(await files.readText(at('to/inner/f'))).toBe('f');
  expect(await files.exists(at('from/inner/f'))).toBe(false);
  expect(await files.exists(at('to/stale'))).toBe(false);
});

test('deleting takes the chosen files, or everything and leaves an empty directory', async () => {
  for (const name of ['keep', 'drop1', 'drop2']) await files.writeText(at(name), name);
  await files.writeText(`${base}-neighbour`, 'stays');
  await deleteFiles(base, ({ name }) => name.startsWith('drop'));
  expect(await names(base)).toEqual(['keep']);
  await deleteAllFiles(base);
  expect(await files.exists(base)).toBe(true);
  expect(await names(base)).toEqual([]);
  expect(await files.exists(`${base}-neighbour`)).toBe(true);
});
