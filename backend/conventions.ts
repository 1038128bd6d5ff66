import { createHash, randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Database } from './database';
import { ApiError, unauthorized } from './errors';
import { ORIGIN } from './origin';
import { readToken } from './tokens';
import type { User } from './types';

declare module 'fastify' {
  interface FastifyRequest {
    /** The signed-in user, null without a valid token. */
    viewer: User | null;
  }
}

export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

export function viewerOf(db: Database, request: FastifyRequest): User | null {
  const [scheme, text] = (request.headers.authorization ?? '').split(' ');
  const token = scheme?.toLowerCase() === 'bearer' && text ? readToken('access', text) : null;
  if (!token || token.issuedAt < db.accessTokensValidFrom) return null;
  return db.users.get(token.userId) ?? null;
}

export function signedIn(request: FastifyRequest): User {
  if (!request.viewer) throw unauthorized();
  return request.viewer;
}

/** What every answer has in common: request id, ETag, error form, tokens, and bodies read as JSON. */
export function addConventions(app: FastifyInstance, db: Database): void {
  app.decorateRequest('viewer', null);
  app.addHook('onRequest', async (request, reply) => {
    reply.header('x-request-id', randomUUID());
    request.viewer = viewerOf(db, request);
  });

  // The app labels plain JSON as JSON:API, and may send no body at all.
  app.removeAllContentTypeParsers();
  app.addContentTypeParser('*', { parseAs: 'string' }, (_request, body, done) => {
    try {
      done(null, body ? JSON.parse(body as string) : null);
    } catch {
      done(new ApiError(400, 'Invalid JSON', 'The request body could not be read.'));
    }
  });

  app.addHook('onSend', async (request, reply, payload) => {
    if (typeof payload !== 'string') return payload;
    const body = payload.replaceAll(`"${ORIGIN}`, `"${originOf(request)}`);
    if (request.method !== 'GET' || reply.statusCode !== 200) return body;
    const etag = `"${createHash('sha1').update(body).digest('base64url')}"`;
    reply.header('etag', etag).header('cache-control', 'no-cache');
    if (request.headers['if-none-match']?.replace(/^W\//, '') !== etag) return body;
    reply.code(304).removeHeader('content-type').removeHeader('content-length');
    return '';
  });

  app.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    const known = error instanceof ApiError;
    const status = known ? error.status : (error.statusCode ?? 500);
    if (status >= 500) console.error(`${request.method} ${request.url}`, error);
    const title = known ? error.title : 'Something went wrong';
    reply.code(status).send({ errors: [{ status: String(status), title, detail: error.message }] });
  });
}
