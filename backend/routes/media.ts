import type { FastifyInstance } from 'fastify';
import { recount } from '../counters';
import type { Database } from '../database';
import { gone, invalid, notFound } from '../errors';
import type { Responder } from '../jsonApi';
import type { MediaItem } from '../types';
import { type IdParams, writableRoutes } from './writable';

export function mediaRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  for (const owner of ['campgrounds', 'users', 'reviews'] as const) {
    const key = { campgrounds: 'subjectId', users: 'authorId', reviews: 'reviewId' }[
      owner
    ] as keyof MediaItem;
    app.get<IdParams>(`/${owner}/:id/media-items`, async (request) =>
      respond.many(
        request,
        db.media.where((item) => item[key] === request.params.id),
        25,
      ),
    );
  }

  app.get<IdParams>('/media-items/:id', async (request) => {
    const item = db.media.get(request.params.id);
    if (!item) throw notFound('photo or video');
    return respond.one(request, item);
  });

  for (const path of ['photos', 'videos'] as const) {
    const mediaType = path === 'photos' ? 'Photo' : 'Video';
    writableRoutes<MediaItem>(app, db, respond, {
      path: `/${path}`,
      table: db.media,
      fields: ['caption', 'reviewMediaOrder', 'reviewId', 'subjectId', 'width', 'height'],
      ownerOf: (item) => {
        if (item.mediaType !== mediaType) throw notFound();
        return item.authorId;
      },
      validate: ({ subjectId, reviewId }) => {
        if (!db.places.has(String(subjectId))) throw invalid('Campground', 'Campground must exist.');
        if (reviewId && !db.reviews.has(String(reviewId))) throw gone();
      },
      create: ({ caption, reviewMediaOrder, reviewId, subjectId, width, height }, viewer) => ({
        type: 'media-items',
        mediaType,
        mediaUrl: null,
        media: null,
        caption: (caption as string) ?? null,
        width: Number(width) || 1200,
        height: Number(height) || 800,
        createdAt: new Date().toISOString(),
        authorId: viewer.id,
        subjectId: String(subjectId),
        subjectType: 'Campground',
        reviewId: reviewId ? String(reviewId) : null,
        reviewMediaOrder: reviewMediaOrder == null ? null : Number(reviewMediaOrder),
        official: false,
        featured: false,
      }),
      changed: (item) => recount(db, { placeId: item.subjectId, userId: item.authorId }),
    });
  }
}
