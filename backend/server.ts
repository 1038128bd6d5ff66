import cors from '@fastify/cors';
import Fastify, { type FastifyInstance } from 'fastify';
import { addConventions } from './conventions';
import type { ShowName } from './data/remoteShows';
import { Database } from './database';
import { addFaults } from './faults';
import { mapRoutes } from './map/routes';
import { apiRoutes } from './routes';
import { outsideRoutes } from './routes/outside';
import { paymentRoutes } from './routes/payments';
import { storageRoutes } from './routes/storage';
import { serveWeb } from './routes/web';

export interface ServerOptions {
  places?: number;
  /** Folder of a web build that is served at "/". */
  webRoot?: string;
  /** How long storage takes to process an upload. */
  processingMs?: number;
  now?: Date;
  /** Parts of the remote configuration that are switched on from the start. */
  shows?: ShowName[];
}

export async function createServer(options: ServerOptions = {}): Promise<FastifyInstance> {
  const db = new Database({
    places: options.places ?? 400,
    now: options.now ?? new Date(),
    shows: options.shows,
  });
  const app = Fastify({ bodyLimit: 200 * 1024 * 1024, forceCloseConnections: true });
  await app.register(cors, {
    origin: true,
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
    exposedHeaders: ['etag', 'date', 'x-request-id'],
    maxAge: 600,
  });
  addConventions(app, db);
  addFaults(app, db);
  await app.register(async (scope) => apiRoutes(scope, db), { prefix: '/api' });
  await app.register(async (scope) => outsideRoutes(scope, db));
  await app.register(async (scope) => paymentRoutes(scope, db));
  await app.register(async (scope) => storageRoutes(scope, db, options.processingMs ?? 3000));
  await app.register(async (scope) => mapRoutes(scope));
  serveWeb(app, options.webRoot);
  return app;
}
