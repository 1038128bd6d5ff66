import { type DatabaseDownloadStatus, initialDatabaseState } from '@/offline/databaseSlice';
import { getDatabaseStorageText, getDatabaseStr } from './databaseStatusTexts';

const never = initialDatabaseState.databaseDownloadStatus;
const cases: [DatabaseDownloadStatus, number | undefined, string, string][] = [
  [{ status: 'ok', progress: 0 }, 159_802_982, 'Campground Database Up to Date', '152.4 MB'],
  [{ status: 'ok' }, undefined, 'Campground Database Up to Date', '0 Bytes'],
  [{ status: 'downloading', progress: 0.457 }, 1, 'Downloading 45%', 'Downloading 45%'],
  [{ status: 'downloading' }, undefined, 'Downloading 0%', 'Downloading 0%'],
  [{ status: 'failed' }, 1, 'Campground Data Incomplete', 'Currently unavailable, refresh to download'],
  [never, undefined, 'Campground Data Incomplete', 'Download now to search for campgrounds offline'],
];

test.each(cases)('%j', (download, bytes, hub, storage) => {
  expect(getDatabaseStr(download)).toBe(hub);
  expect(getDatabaseStorageText(download, bytes)).toBe(storage);
});
