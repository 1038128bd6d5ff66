import type { FastifyInstance } from 'fastify';
import { signedIn } from '../conventions';
import { recount } from '../counters';
import type { Database } from '../database';
import { invalid, notFound } from '../errors';
import type { Responder } from '../jsonApi';
import type { Review } from '../types';
import { type IdParams, writableRoutes } from './writable';

export function reviewRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  app.get<IdParams>('/campgrounds/:id/reviews', async (request) =>
    respond.many(
      request,
      db.reviews.where((review) => review.subjectId === request.params.id),
      12,
    ),
  );

  app.get<IdParams>('/users/:id/reviews', async (request) =>
    respond.many(
      request,
      db.reviews.where((review) => review.authorId === request.params.id),
      12,
    ),
  );

  app.get<IdParams>('/reviews/:id', async (request) => {
    const review = db.reviews.get(request.params.id);
    if (!review) throw notFound('review');
    return respond.one(request, review);
  });

  writableRoutes<Review>(app, db, respond, {
    path: '/reviews',
    table: db.reviews,
    fields: ['rating', 'title', 'body', 'month', 'site', 'subjectId'],
    ownerOf: (review) => review.authorId,
    validate: ({ rating, title, body, subjectId }) => {
      if (!(Number(rating) >= 1 && Number(rating) <= 5)) {
        throw invalid('Rating', 'Please choose a rating from 1 to 5 stars.');
      }
      const titleLength = String(title ?? '').trim().length;
      if (titleLength === 1 || titleLength === 2) {
        throw invalid('Title', 'Title is too short (minimum is 3 characters).');
      }
      if (!String(body ?? '').trim()) throw invalid('Review', "Review can't be blank.");
      if (!db.places.has(String(subjectId))) throw invalid('Campground', 'Campground must exist.');
    },
    create: ({ rating, title, body, month, site, subjectId }, viewer) => ({
      type: 'reviews',
      rating: Number(rating),
      title: String(title ?? ''),
      body: String(body),
      month: Number(month) || null,
      site: (site as string) ?? null,
      createdAt: new Date().toISOString(),
      authorId: viewer.id,
      subjectId: String(subjectId),
      subjectType: 'Campground',
    }),
    changed: (review, change) => {
      review.month = Number(review.month) || null;
      if (change === 'deleted') db.media.deleteWhere((item) => item.reviewId === review.id);
      recount(db, { placeId: review.subjectId, userId: review.authorId });
    },
  });

  // Which reviews were shared where; asked before the app offers points for sharing.
  const shares = new Set<string>();
  interface ShareParams {
    Params: { id: string; network: string };
  }
  app.get<ShareParams>('/reviews/:id/share/:network', async (request) => {
    if (!shares.has(`${request.params.id}/${request.params.network}`)) throw notFound('share');
    return { data: null };
  });
  app.post<ShareParams>('/reviews/:id/share/:network', async (request, reply) => {
    signedIn(request);
    shares.add(`${request.params.id}/${request.params.network}`);
    return reply.code(201).send({ data: null });
  });
}
