import { fork } from 'node:child_process';
import { once } from 'node:events';
import { readdir, readFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { hashSources } from '../hashSources';
import { slugOf } from '../naming';
import type { ArchiveRequest } from './buildArchive';

const BACKEND = join(__dirname, '..');
const CACHE = join(BACKEND, '../node_modules/.cache/quarvel-offline');

const underWay = new Map<string, Promise<void>>();

async function make(file: string, request: ArchiveRequest): Promise<void> {
  const worker = fork(join(__dirname, 'archiveWorker.ts'), {
    execArgv: ['--import', 'tsx'],
    serialization: 'advanced',
  });
  worker.send({ ...request, file });
  const [code] = await once(worker, 'exit');
  if (code !== 0) throw new Error('The offline database could not be made');
}

/** The zipped offline database of the sample data. It is made once, and kept until the backend's code changes. */
export async function getArchive(request: ArchiveRequest): Promise<Buffer> {
  const { places, now, version, origin } = request;
  // Review dates are counted back from today: after a month they would look old.
  const name = slugOf([places, now.toISOString().slice(0, 7), version, origin].join(' '));
  const sources = await hashSources(BACKEND);
  const file = join(CACHE, sources, `${name}.zip`);
  const known = await readFile(file).catch(() => undefined);
  if (known) return known;
  const older = (await readdir(CACHE).catch(() => [])).filter((folder) => folder !== sources);
  for (const folder of older) await rm(join(CACHE, folder), { recursive: true, force: true });
  const making = underWay.get(file) ?? make(file, request).finally(() => underWay.delete(file));
  underWay.set(file, making);
  await making;
  return readFile(file);
}
