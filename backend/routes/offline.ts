import { createHash } from 'node:crypto';
import { Readable } from 'node:stream';
import type { FastifyInstance } from 'fastify';
import { zipSync } from 'fflate';
import { originOf, signedIn } from '../conventions';
import type { Database } from '../database';
import { forbidden, notFound } from '../errors';
import type { Responder } from '../jsonApi';
import { DB_NAME } from '../offline/buildArchive';
import { getArchive } from '../offline/getArchive';
import { transfer } from '../offline/transfer';
import type { AnyResource } from '../types';
import type { IdParams } from './writable';

const sha256Of = (data: Buffer) => createHash('sha256').update(data).digest('hex');

export function offlineRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  // Each link keeps the archive it was made for, so that size and checksum always fit.
  const archives = new Map<string, Buffer>();

  app.get<IdParams>('/offline-db-links/:id', async (request) => {
    const viewer = signedIn(request);
    if (viewer.id !== request.params.id || !viewer.capabilities.includes('offline-enabled'))
      throw forbidden();
    const { version = '1.7.0', broken } = db.offlineSwitches;
    const origin = originOf(request);
    let archive = await getArchive({ places: db.placeCount, now: db.now, origin, version });
    if (broken === 'archive') archive = archive.subarray(0, archive.length / 2);
    if (broken === 'database') archive = Buffer.from(zipSync({ [DB_NAME]: Buffer.from('no database') }));
    const sha256 = sha256Of(archive);
    archives.set(sha256, archive);
    return respond.one(request, {
      id: viewer.id,
      type: 'offline-db-links',
      signedUrl: `${origin}/api/offline-archives/${sha256}.zip`,
      sha256: broken === 'checksum' ? sha256Of(Buffer.from(sha256)) : sha256,
      size: archive.length,
    } as AnyResource);
  });

  app.get<{ Params: { file: string } }>('/offline-archives/:file', async (request, reply) => {
    const archive = archives.get(request.params.file.replace('.zip', ''));
    if (!archive) throw notFound('archive');
    reply.type('application/zip').header('content-length', archive.length);
    const { seconds, broken } = db.offlineSwitches;
    if (!seconds && broken !== 'transfer') return reply.send(archive);
    return reply.send(Readable.from(transfer(archive, db.offlineSwitches)));
  });
}
