import { mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { Database } from '../database';
import { type ArchiveRequest, buildArchive } from './buildArchive';

/** Makes one archive in a process of its own: the server goes on answering meanwhile. */
process.once('message', async ({ file, places, now, ...options }: ArchiveRequest & { file: string }) => {
  const db = new Database({ places, now });
  db.ensureAllReviews();
  const archive = await buildArchive(db, options);
  mkdirSync(dirname(file), { recursive: true });
  // Another server may look for the file while it is written.
  writeFileSync(`${file}.${process.pid}`, archive);
  renameSync(`${file}.${process.pid}`, file);
  process.disconnect();
});
