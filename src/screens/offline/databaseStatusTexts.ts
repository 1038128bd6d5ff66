import type { DatabaseDownloadStatus } from '@/offline/databaseSlice';
import { formatBytes } from '@/utils/format';

const getProgressText = ({ progress = 0 }: DatabaseDownloadStatus) =>
  `Downloading ${Math.floor(progress * 100)}%`;

/** How the benefits hub tells of the campground database. */
export function getDatabaseStr(download: DatabaseDownloadStatus): string {
  if (download.status === 'ok') return 'Campground Database Up to Date';
  if (download.status === 'downloading') return getProgressText(download);
  return 'Campground Data Incomplete';
}

/** How the device's storage tells of it. */
export function getDatabaseStorageText(download: DatabaseDownloadStatus, bytes?: number): string {
  switch (download.status) {
    case 'ok':
      return formatBytes(bytes);
    case 'downloading':
      return getProgressText(download);
    case 'failed':
      return 'Currently unavailable, refresh to download';
    default:
      return 'Download now to search for campgrounds offline';
  }
}
