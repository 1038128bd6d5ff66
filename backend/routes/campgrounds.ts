import type { FastifyInstance } from 'fastify';
import { amenityQuestionsOf } from '../amenityQuestions';
import { connectivityOf } from '../connectivity';
import type { Database } from '../database';
import { detoursFrom, drivesFromCities } from '../drives';
import { notFound } from '../errors';
import { type Query, queryText, type Responder } from '../jsonApi';
import { activeContests, pointsFor } from '../leaderboard';
import { camel } from '../naming';
import type { AnyResource, Place } from '../types';
import type { IdParams } from './writable';

/** Records of a type whose attributes equal every `filter[…]` of the query that they know. */
function filtered(db: Database, type: string, query: Query): AnyResource[] {
  const filters = Object.keys(query).flatMap((key) => {
    const name = /^filter\[([^\]]+)\]$/.exec(key)?.[1];
    return name ? [[camel(name), queryText(query, key)] as const] : [];
  });
  return db
    .other(type)
    .all()
    .filter((row) => filters.every(([name, value]) => !(name in row) || String(row[name]) === value));
}

export function campgroundRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  const campground = (id: string): Place => {
    const place = db.places.get(id);
    if (place?.type !== 'campgrounds') throw notFound('campground');
    return place;
  };
  app.get<IdParams>('/campgrounds/:id/active-contest', async (request) => {
    const { region } = campground(request.params.id);
    const contest = activeContests(db).find(({ regions }) => (regions as string[]).includes(region));
    return respond.one(request, contest);
  });

  app.get<IdParams>('/campgrounds/:id/permit', async (request) => {
    const { id, permitRequired, administrativeArea, city } = campground(request.params.id);
    if (!permitRequired) return respond.one(request, null);
    const name = `${administrativeArea ?? city} Camping`;
    return respond.one(request, {
      id,
      type: 'permits',
      campgroundId: id,
      name,
      url: 'https://permits.example.com/',
    } as AnyResource);
  });

  app.get<IdParams>('/campgrounds/:id/nearby-metro-driving-links', async (request) =>
    respond.many(request, drivesFromCities(db, campground(request.params.id))),
  );

  app.get('/driving-links', async (request) => {
    const place = db.places.get(queryText(request.query as Query, 'filter[origin-id]') ?? '');
    return respond.many(request, place ? detoursFrom(db, place) : []);
  });

  app.get('/campground-network-connectivities', async (request) => {
    const place = db.places.get(queryText(request.query as Query, 'filter[campground-id]') ?? '');
    return respond.many(request, place ? connectivityOf(db, place, db.now) : []);
  });

  app.get<IdParams>('/campgrounds/:id/amenities-questions', async (request) => {
    // New places have no answers yet; the id of the question set for them may be no campground at all.
    const { id } = request.params;
    const wanted = queryText(request.query as Query, 'filter[value]') ?? 'null';
    return respond.many(request, amenityQuestionsOf(id, db.places.get(id), wanted.split(',')));
  });

  app.get<IdParams>('/campgrounds/:id/review-points', async (request) => {
    const query = request.query as Query;
    const amount = (name: string) => Number(queryText(query, name)) || 0;
    const counts = {
      review: amount('review-text-count'),
      photo: amount('photo-count'),
      video: amount('video-count'),
    };
    const isFirst = db.places.get(request.params.id)?.reviewsCount === 0;
    return respond.one(request, {
      id: request.params.id,
      type: 'review-points',
      potentialPoints: pointsFor(counts, isFirst),
      remainingPoints: pointsFor({ review: 1, photo: 99, video: 99 }, isFirst),
    } as AnyResource);
  });

  for (const type of ['brand-discounts', 'instagram-posts', 'forum-topics']) {
    app.get(`/${type}`, async (request) =>
      respond.many(request, filtered(db, type, request.query as Query), 100),
    );
  }

  app.get('/collections', async (request) => {
    const query = request.query as Query;
    const groups = (queryText(query, 'group-name') ?? '').split(',').map((group) => group.trim());
    const campgroundId = queryText(query, 'filter[campground-id]') ?? '';
    const found = db
      .other('collections')
      .all()
      .filter((row) => groups.includes(String(row.groupName)))
      .filter((row) => (row.campgroundIds as string[]).includes(campgroundId));
    return respond.many(request, found);
  });

  app.get('/campground-accommodations', async (request) => {
    const query = request.query as Query;
    const place = db.places.get(queryText(query, 'filter[campgroundId]') ?? '');
    const start = queryText(query, 'filter[available_range][start]') ?? '';
    const end = queryText(query, 'filter[available_range][end]') ?? '';
    const blocked = (place?.blockedDates ?? []).some((date) => date >= start && date < end);
    const count = !place?.blockedDates || blocked ? 0 : place.accommodationTypes.length;
    return { data: [], meta: { 'record-count': count } };
  });
}
