import type { FastifyInstance } from 'fastify';
import { placeOfMediaId, placeOfReviewId } from '../data/writeReviews';
import type { Database } from '../database';
import { notFound } from '../errors';
import { createResponder } from '../jsonApi';
import { accountRoutes } from './account';
import { alertRoutes } from './alerts';
import { campgroundRoutes } from './campgrounds';
import { contestRoutes } from './contests';
import { listRoutes } from './lists';
import { mediaRoutes } from './media';
import { offlineRoutes } from './offline';
import { placeRoutes } from './places';
import { reportRoutes } from './reports';
import { reservationRoutes } from './reservations';
import { reviewRoutes } from './reviews';
import { searchRoutes } from './search';
import { tripRoutes } from './trips';
import { userRoutes } from './users';

export function apiRoutes(app: FastifyInstance, db: Database): void {
  const respond = createResponder(db);
  app.setNotFoundHandler((request) => {
    throw notFound(`address (${request.method} ${request.url.split('?')[0]})`);
  });
  // Before anybody looks at a place's page, or at one of its reviews, photos or videos, they are written.
  const placeIdOf: Record<string, (id: string) => string> = {
    campgrounds: (id) => id,
    reviews: placeOfReviewId,
    'media-items': placeOfMediaId,
  };
  app.addHook('preHandler', async (request) => {
    const [, , type, id] = request.url.split(/[/?]/);
    if (id) db.ensureReviews(placeIdOf[type as string]?.(id) ?? '');
  });
  for (const routes of [
    accountRoutes,
    userRoutes,
    placeRoutes,
    campgroundRoutes,
    reviewRoutes,
    mediaRoutes,
    listRoutes,
    reportRoutes,
    searchRoutes,
    contestRoutes,
    tripRoutes,
    alertRoutes,
    reservationRoutes,
    offlineRoutes,
  ]) {
    routes(app, db, respond);
  }
}
