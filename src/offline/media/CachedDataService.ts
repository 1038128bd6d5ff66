import { type FileEntry, files } from '@/platform/files';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import {
  deleteAllFiles,
  deleteFile,
  deleteFiles,
  makeDir,
  moveFile,
  readDir,
  statFile,
} from '@/services/files';
import { offlineMediaUrl } from '@/services/mediaUrls';
import { BACKUP_DB_DIR, COMPRESSED_PATH, DB_NAME, DOWNLOAD_DIR, TMP_LOCAL_DB_DIR } from '@/services/paths';
import { slugify } from '@/services/urls';
import { buildSettings } from '@/utils/buildSettings';
import { Database } from '../Database';
import { countRunning } from '../download/runningDownloads';
import { createQueue } from './createQueue';

const DOWNLOADS_AT_ONCE = 3;
const PAUSE_MS = 5000;

interface CachedFile {
  name: string;
  /** Missing while the picture waits for its download, and after a failure. */
  path?: string;
  /** Bytes. */
  size?: number;
}

const cachedMedia = new Map<string, CachedFile>();

/** Not after the cache was emptied: what waits for its turn then belongs to a user who has signed out. */
const isWanted = (picture: CachedFile) => cachedMedia.get(picture.name) === picture;

const isPhoto = (url: string) =>
  url.includes('imgix') ||
  Boolean(buildSettings.FASTLY_PHOTOS && url.startsWith(buildSettings.FASTLY_PHOTOS));

function isPictureFile(name: string): boolean {
  const photos = slugify(buildSettings.FASTLY_PHOTOS);
  return (
    !name.startsWith(DB_NAME) &&
    (name.includes('imgix') ||
      Boolean(photos && name.startsWith(photos)) ||
      name.includes('trips-static-image'))
  );
}

/** On Android the directory is shared with the databases of every library. */
const isOwnFile = ({ name }: FileEntry) => name.startsWith('http') || name.startsWith(DB_NAME);

function isNeededForDatabase({ name, path }: FileEntry): boolean {
  if (path === COMPRESSED_PATH) return countRunning() > 0;
  // The engine's side files have a suffix after a hyphen.
  return name === DB_NAME || name.startsWith(`${DB_NAME}-`);
}

/** Keeps pictures on the device, for when there is no connection. */
class CachedDataServiceClass {
  isInitialized = false;
  private readonly enqueue = createQueue(DOWNLOADS_AT_ONCE);

  constructor() {
    this.initialize();
  }

  async initialize(): Promise<void> {
    for (const { name, path, size } of await readDir(DOWNLOAD_DIR)) {
      if (isPictureFile(name)) cachedMedia.set(name, { name, path, size });
    }
    this.isInitialized = true;
  }

  sanitizeUrl = (url: string) => url.replace(/ts=\d+&/, '');

  private nameOf = (url: string) => slugify(this.sanitizeUrl(url));

  /** Resolves when the picture is there, or could not be fetched. */
  async add(url: unknown): Promise<void> {
    if (typeof url !== 'string' || !url.startsWith('http') || url.includes('avatar')) return;
    const name = this.nameOf(url);
    if (cachedMedia.has(name)) return;
    const picture = { name };
    cachedMedia.set(name, picture);
    await this.enqueue(async () => {
      if (!isWanted(picture)) return;
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      if (isWanted(picture)) await this.download(url);
    });
  }

  async download(url: string): Promise<void> {
    const name = this.nameOf(url);
    const picture = cachedMedia.get(name) ?? { name };
    const path = `${DOWNLOAD_DIR}/${name}`;
    // Half a picture must never lie in the place of a whole one.
    const unfinished = `${TMP_LOCAL_DB_DIR}/${name}`;
    try {
      await makeDir(TMP_LOCAL_DB_DIR);
      await files.download(isPhoto(url) ? offlineMediaUrl(url) : url, unfinished);
      if (!(await moveFile(unfinished, path))) throw new Error('The picture could not be kept');
      Object.assign(picture, { path, size: (await statFile(path))?.size ?? 0 });
      if (!isWanted(picture)) await deleteFile(path);
    } catch (error) {
      await deleteFile(unfinished);
      AnalyticsService.exception(
        'cache_media_failed',
        error,
        { target: url, id: name, destination: path },
        'debug',
      );
    }
  }

  getLocalPath(url?: string | null): string | undefined {
    if (!url) return undefined;
    const name = this.nameOf(url);
    return this.isInitialized ? cachedMedia.get(name)?.path : `${DOWNLOAD_DIR}/${name}`;
  }

  getTotalSize = () => [...cachedMedia.values()].reduce((sum, { size = 0 }) => sum + size, 0);

  async clearMedia(): Promise<void> {
    cachedMedia.clear();
    await deleteFiles(DOWNLOAD_DIR, (file) => isOwnFile(file) && !isNeededForDatabase(file));
  }

  /** Lets go of the pictures and the database, but leaves their files. */
  release(): Promise<void> {
    cachedMedia.clear();
    return Database.close();
  }

  /** Also takes the database. */
  async clearAll(): Promise<void> {
    await this.release();
    await deleteFiles(DOWNLOAD_DIR, isOwnFile);
    for (const directory of [TMP_LOCAL_DB_DIR, BACKUP_DB_DIR]) await deleteAllFiles(directory);
  }
}

export const CachedDataService = new CachedDataServiceClass();
