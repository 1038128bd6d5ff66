import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { notFound } from '../errors';

const contentTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.webmanifest': 'application/manifest+json',
};

/** Files whose names change with their content: a browser may keep them, and with them their compiled code. */
const isHashed = (path: string) => /[-.][0-9a-f]{32}\.\w+$/.test(path);

/** Serves a release build of the app; every address without a file of its own opens the app. */
export function serveWeb(app: FastifyInstance, root: string | undefined): void {
  app.setNotFoundHandler(async (request, reply) => {
    if (!root || request.method !== 'GET') throw notFound('address');
    const path = normalize(decodeURIComponent(request.url.split('?')[0] ?? '/'));
    const file = extname(path) ? path : '/index.html';
    // Joined to "/" first, a path cannot climb out of the folder.
    const body = await readFile(join(root, normalize(`/${file}`))).catch(() => null);
    if (!body) throw notFound('file');
    return reply
      .type(contentTypes[extname(file)] ?? 'application/octet-stream')
      .header('cache-control', isHashed(file) ? 'public, max-age=31536000, immutable' : 'no-cache')
      .header('content-security-policy', "frame-ancestors 'self'")
      .send(body);
  });
}
