/** @jest-environment node */
import 'fake-indexeddb/auto';
import { files } from '@/platform/files';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { BACKUP_DB_DIR, DOWNLOAD_DIR, LOCAL_DB_PATH, TMP_LOCAL_DB_DIR } from '@/services/paths';
import type { AppDispatch, RootState } from '@/store/types';
import { buildSettings } from '@/utils/buildSettings';
import { CachedDataService } from './CachedDataService';
import { downloadCachedMedia } from './downloadCachedMedia';

const PHOTOS = 'https://photos.test/cdn';
buildSettings.FASTLY_PHOTOS = PHOTOS;

const requests: string[] = [];
jest.spyOn(files, 'download').mockImplementation(async (url, path) => {
  requests.push(url);
  await files.writeText(path, 'picture');
  if (url.includes('broken')) throw new Error('Lost');
});
const names = async (path = DOWNLOAD_DIR) => (await files.list(path)).map(({ name }) => name).sort();

/** Lets the pauses pass. */
const afterPauses = async (work: Promise<unknown>) => {
  let isDone = false;
  work.finally(() => {
    isDone = true;
  });
  while (!isDone) {
    await new Promise((resolve) => setImmediate(resolve));
    jest.advanceTimersByTime(1000);
  }
};

beforeEach(async () => {
  jest.spyOn(AnalyticsService, 'exception').mockImplementation(() => undefined);
  await files.makeDirectory(DOWNLOAD_DIR);
  await CachedDataService.clearAll();
  requests.length = 0;
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

test('a picture is fetched once, in low quality, and found again after a restart', async () => {
  const url = `${PHOTOS}/lake.jpg`;
  const stamped = (time: number) => `http://api/trips/static-image?ts=${time}&id=1`;
  const added = [url, url, stamped(1), stamped(2), 'http://x/avatar/1.jpg', '/a.jpg', null];
  await afterPauses(Promise.all(added.map((item) => CachedDataService.add(item))));
  expect(requests).toEqual([`${url}?format=webp&fit=bounds&dpr=1&quality=35`, stamped(1)]);
  const path = CachedDataService.getLocalPath(url);
  expect(path).toBe(`${DOWNLOAD_DIR}/https-photos-test-cdn-lake-jpg`);
  expect(CachedDataService.getLocalPath(stamped(3))).toBeTruthy();
  expect(CachedDataService.getTotalSize()).toBe(14);

  await jest.isolateModulesAsync(async () => {
    const restarted = require('./CachedDataService').CachedDataService as typeof CachedDataService;
    require('@/utils/buildSettings').buildSettings.FASTLY_PHOTOS = PHOTOS;
    await restarted.initialize();
    expect(restarted.getLocalPath(url)).toBe(path);
  });
});

test('half a picture is never shown, nor fetched again before the cache is emptied', async () => {
  const url = 'http://x/broken.jpg';
  await afterPauses(CachedDataService.add(url));
  await CachedDataService.add(url);
  expect([requests.length, CachedDataService.getLocalPath(url)]).toEqual([1, undefined]);
  expect([await names(TMP_LOCAL_DB_DIR), await names()]).toEqual([[], ['backup', 'tmp']]);
});

test('three pictures at a time', async () => {
  const work = Promise.all([1, 2, 3, 4].map((id) => CachedDataService.add(`http://x/${id}.jpg`)));
  jest.advanceTimersByTime(4999);
  expect(requests).toEqual([]);
  jest.advanceTimersByTime(1);
  while (requests.length < 3) await new Promise((resolve) => setImmediate(resolve));
  for (let wait = 0; wait < 50; wait += 1) await new Promise((resolve) => setImmediate(resolve));
  expect(requests).toHaveLength(3);
  await afterPauses(work);
  expect(requests).toHaveLength(4);
});

test('emptying the cache ends what waits and what is under way', async () => {
  const kept = [1, 2, 3, 4].map((id) => CachedDataService.add(`http://x/${id}.jpg`));
  jest.advanceTimersByTime(5000);
  while (requests.length < 3) await new Promise((resolve) => setImmediate(resolve));
  await CachedDataService.clearAll();
  await afterPauses(Promise.all(kept));
  expect([requests.length, await names()]).toEqual([3, ['backup', 'tmp']]);
  expect(CachedDataService.getTotalSize()).toBe(0);
});

test('clearing takes only what is the app’s own', async () => {
  const place = async () => {
    const own = ['http-x-jpg', 'cairnly.db3', 'cairnly.db3-wal', 'cairnly.db3.zip'];
    for (const name of [...own, 'analytics.db']) await files.writeText(`${DOWNLOAD_DIR}/${name}`, 'x');
    await files.writeText(`${BACKUP_DB_DIR}/cairnly.db3`, 'x');
  };
  await place();
  await CachedDataService.clearMedia();
  expect(await names()).toEqual(['analytics.db', 'backup', 'cairnly.db3', 'cairnly.db3-wal', 'tmp']);
  expect(await names(BACKUP_DB_DIR)).toHaveLength(1);
  await place();
  await CachedDataService.clearAll();
  expect(await names()).toEqual(['analytics.db', 'backup', 'tmp']);
  expect([await names(BACKUP_DB_DIR), await files.exists(LOCAL_DB_PATH)]).toEqual([[], false]);
  await files.remove(`${DOWNLOAD_DIR}/analytics.db`);
});

test('the pictures of models are collected by type', async () => {
  const add = jest.spyOn(CachedDataService, 'add').mockResolvedValue();
  const model = (type: string, rest: object) => ({ [type]: { 1: { id: '1', type, ...rest } } });
  const command = downloadCachedMedia({
    ...model('users', { coverUrl: 'cover', avatarUrl: 'face', photoUrl: 'no' }),
    ...model('reviews', { photoUrl: 'review' }),
    ...model('badges', { imageUrl: 'badge' }),
    ...model('userLevelInfo', { levels: [{ imageUrlSmall: 's', imageUrlLarge: 'l' }] }),
    ...model('trips', { photoUrl: 'no' }),
  });
  await command((() => undefined) as unknown as AppDispatch, () => ({}) as RootState, undefined);
  expect(add.mock.calls.flat().sort()).toEqual(['badge', 'cover', 'face', 'l', 'review', 's']);
  add.mockRestore();
});
