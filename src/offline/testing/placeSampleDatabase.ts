import { unzipSync } from 'fflate';
import { files } from '@/platform/files';
import { writeContent } from '@/platform/files/contents';
import { BACKUP_DB_DIR, DB_NAME, LOCAL_DB_PATH } from '@/services/paths';
import { getArchive } from '../../../backend/offline/getArchive';

interface Options {
  /** As many as the test's own server has, for the same places. */
  places?: number;
  now?: Date;
}

/** Puts the development backend's offline database where `Database` looks for it. */
export async function placeSampleDatabase({ places = 600, now = new Date() }: Options = {}) {
  // Tests that run without a page have no storage of the browser's either.
  if (typeof indexedDB === 'undefined') require('fake-indexeddb/auto');
  const archive = await getArchive({ places, now, origin: 'http://photos', version: '1.7.0' });
  await files.makeDirectory(BACKUP_DB_DIR);
  const bytes = unzipSync(archive)[DB_NAME].slice().buffer;
  await writeContent(LOCAL_DB_PATH, { bytes, mimeType: '' });
}
