import { createHash } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { originOf, signedIn } from '../conventions';
import type { Database } from '../database';
import { forbidden, notFound } from '../errors';
import type { Responder } from '../jsonApi';
import { buildOfflineArchive } from '../offlineDatabase';
import type { AnyResource } from '../types';
import type { IdParams } from './writable';

export function offlineRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  // Each link keeps the archive it was made for, so that size and checksum always fit.
  const archives = new Map<string, Buffer>();

  app.get<IdParams>('/offline-db-links/:id', async (request) => {
    const viewer = signedIn(request);
    if (viewer.id !== request.params.id || !viewer.capabilities.includes('offline-enabled'))
      throw forbidden();
    const origin = originOf(request);
    const archive = Buffer.from(
      await buildOfflineArchive(db, origin, new Date(new Date().setUTCHours(0, 0, 0, 0))),
    );
    const sha256 = createHash('sha256').update(archive).digest('hex');
    archives.set(sha256, archive);
    return respond.one(request, {
      id: viewer.id,
      type: 'offline-db-links',
      signedUrl: `${origin}/api/offline-archives/${sha256}.zip`,
      sha256,
      size: archive.length,
    } as AnyResource);
  });

  app.get<{ Params: { file: string } }>('/offline-archives/:file', async (request, reply) => {
    const archive = archives.get(request.params.file.replace('.zip', ''));
    if (!archive) throw notFound('archive');
    return reply.type('application/zip').send(archive);
  });
}
