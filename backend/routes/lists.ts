import type { FastifyInstance } from 'fastify';
import { recount } from '../counters';
import type { Database } from '../database';
import { invalid, notFound } from '../errors';
import { type Query, queryText, type Responder } from '../jsonApi';
import { slugOf } from '../naming';
import type { List, ListItem } from '../types';
import { type IdParams, writableRoutes } from './writable';

export function listRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  app.get<IdParams>('/users/:id/lists', async (request) =>
    respond.many(
      request,
      db.lists.where((list) => list.authorId === request.params.id),
      100,
    ),
  );

  app.get('/lists', async (request) => {
    const slug = queryText(request.query as Query, 'filter[slug]');
    return respond.many(
      request,
      db.lists.where((list) => !slug || list.slug === slug),
    );
  });

  app.get<IdParams>('/lists/:id', async (request) => {
    const list = db.lists.get(request.params.id);
    if (!list) throw notFound('list');
    return respond.one(request, list);
  });

  app.get<IdParams>('/lists/:id/items', async (request) =>
    respond.many(
      request,
      db.listItems.where((item) => item.listId === request.params.id),
      200,
    ),
  );

  writableRoutes<List>(app, db, respond, {
    path: '/lists',
    table: db.lists,
    fields: ['title', 'description'],
    ownerOf: (list) => list.authorId,
    validate: ({ title }) => {
      if (!String(title ?? '').trim()) throw invalid('Title', "Title can't be blank.");
    },
    create: ({ title, description }, viewer) => ({
      type: 'lists',
      title: String(title),
      description: (description as string) ?? null,
      slug: `${slugOf(String(title))}-${Date.now().toString(36)}`,
      photoUrl: null,
      itemsCount: 0,
      authorId: viewer.id,
      createdAt: new Date().toISOString(),
    }),
    changed: (list, change) => {
      if (change === 'deleted') db.listItems.deleteWhere((item) => item.listId === list.id);
      recount(db, { userId: list.authorId });
    },
  });

  writableRoutes<ListItem>(app, db, respond, {
    path: '/list-items',
    table: db.listItems,
    fields: ['note', 'listId', 'campgroundId'],
    ownerOf: (item) => db.lists.get(item.listId)?.authorId,
    validate: ({ listId, campgroundId }) => {
      if (!db.lists.has(String(listId))) throw invalid('List', 'List must exist.');
      if (!db.places.has(String(campgroundId))) throw invalid('Campground', 'Campground must exist.');
    },
    create: ({ note, listId, campgroundId }) => ({
      type: 'list-items',
      note: (note as string) || null,
      listId: String(listId),
      campgroundId: String(campgroundId),
      createdAt: new Date().toISOString(),
    }),
    changed: (item) => recount(db, { userId: db.lists.get(item.listId)?.authorId }),
  });
}
