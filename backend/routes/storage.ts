/*
 * Keeps uploaded bodies in memory and serves them back under the address that the upload answers
 * with. An upload that names a media item also starts a timer, and when that fires the item gets
 * its address and a place without a photo may take it over. The files and the pending timers
 * belong to one call of the function, so they last no longer than its server.
 */
import type { FastifyInstance } from 'fastify';
import { originOf } from '../conventions';
import { videoIdOf, videoUrlOf } from '../data/writeReviews';
import type { Database } from '../database';
import { ApiError, notFound } from '../errors';
import { ORIGIN } from '../origin';

interface UploadQuery {
  folder?: string;
  name?: string;
  mediaItemId?: string;
}

interface StoredFile {
  body: Buffer;
  contentType: string;
}

/** Stand-in for cloud storage: keeps files in memory and processes uploaded photos and videos. */
export function storageRoutes(app: FastifyInstance, db: Database, processingMs: number): void {
  const files = new Map<string, StoredFile>();
  const timers = new Set<NodeJS.Timeout>();
  // A timer still pending at shutdown would change the database after closing and keep the process
  // alive.
  app.addHook('onClose', async () => timers.forEach(clearTimeout));
  // With the built-in JSON and text parsers gone, uploads of those types also arrive as raw bytes.
  app.removeAllContentTypeParsers();
  app.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) => done(null, body));

  const finishProcessing = (mediaItemId: string, path: string) => {
    const item = db.media.get(mediaItemId);
    // The item may have been deleted while the timer ran.
    if (!item) return;
    const address = `${ORIGIN}/storage/files/${path}`;
    const isVideo = item.mediaType === 'Video';
    item.media = { id: isVideo ? videoIdOf(item.id) : item.id };
    item.mediaUrl = isVideo ? videoUrlOf(item.id) : address;
    const place = db.places.get(item.subjectId);
    // Only a place without a photo takes one, so the first photo to finish stays.
    if (place && !place.photoUrl && item.mediaType === 'Photo') place.photoUrl = address;
  };

  app.post<{ Querystring: UploadQuery }>('/storage/upload', async (request) => {
    const { folder = 'uploads', name, mediaItemId } = request.query;
    if (!name) throw new ApiError(400, 'Name missing', 'An upload needs a name.');
    if (!Buffer.isBuffer(request.body) || request.body.length === 0) {
      throw new ApiError(400, 'File missing', 'The upload was empty.');
    }
    // The address is encoded but the key in the map is not: "my cat.jpg" is stored as "uploads/my
    // cat.jpg" and addressed as "uploads/my%20cat.jpg".
    const path = [folder, name].map(encodeURIComponent).join('/');
    const contentType = request.headers['content-type'] ?? 'application/octet-stream';
    // A second upload with the same folder and name replaces the first.
    files.set(`${folder}/${name}`, { body: request.body, contentType });
    if (mediaItemId) {
      const timer = setTimeout(() => {
        timers.delete(timer);
        finishProcessing(mediaItemId, path);
      }, processingMs);
      timers.add(timer);
    }
    return { path: `${folder}/${name}`, url: `${originOf(request)}/storage/files/${path}` };
  });

  app.get<{ Params: { '*': string } }>('/storage/files/*', async (request, reply) => {
    const file = files.get(decodeURIComponent(request.params['*']));
    if (!file) throw notFound('file');
    return reply.type(file.contentType).send(file.body);
  });
}
