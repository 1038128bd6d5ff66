import type { FastifyInstance } from 'fastify';
import type { Database } from '../database';
import { notFound } from '../errors';
import { type Query, queryText, type Responder } from '../jsonApi';
import { camel } from '../naming';
import type { AnyResource, Place } from '../types';
import type { IdParams } from './writable';

/** The yes-or-no questions a camper can answer about a place after a stay. */
const questions: Record<string, [question: string, name: string]> = {
  drinkingWater: ['Is there drinking water?', 'Drinking Water'],
  toilets: ['Are there toilets?', 'Toilets'],
  showers: ['Are there showers?', 'Showers'],
  firesAllowed: ['Are campfires allowed?', 'Fires Allowed'],
  petsAllowed: ['Are pets allowed?', 'Pets Allowed'],
  picnicTable: ['Are there picnic tables?', 'Picnic Tables'],
  trash: ['Can you leave your trash?', 'Trash'],
  wifi: ['Is there wifi?', 'Wifi'],
  electricHookups: ['Are there electric hookups?', 'Electric Hookups'],
  sanitaryDump: ['Is there a dump station?', 'Sanitary Dump'],
};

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
  const ofCampground = (type: string, id: string) =>
    db
      .other(type)
      .all()
      .filter((row) => row.campgroundId === id);

  app.get<IdParams>('/campgrounds/:id/active-contest', async (request) => {
    const { region } = campground(request.params.id);
    const contests = db.other('contests').all();
    return respond.one(
      request,
      contests.find((contest) => (contest.regions as string[]).includes(region)),
    );
  });

  app.get<IdParams>('/campgrounds/:id/permit', async (request) =>
    respond.one(request, ofCampground('permits', request.params.id)[0]),
  );

  app.get<IdParams>('/campgrounds/:id/nearby-metro-driving-links', async (request) => {
    const links = db.other('driving-links').all();
    const { id } = request.params;
    return respond.many(
      request,
      links.filter((link) => link.destinationId === id && link.role === 'nearby_metro'),
    );
  });

  app.get<IdParams>('/campgrounds/:id/amenities-questions', async (request) => {
    // New places have no answers yet; the id of the question set for them may be no campground at all.
    const place = db.places.get(request.params.id);
    const answers = (queryText(request.query as Query, 'filter[value]') ?? 'true,false,null').split(',');
    const rows = Object.entries(questions).map(([key, [question, name]], index) => ({
      id: `${Number(request.params.id) * 100 + index}`,
      type: 'campground-amenities-questions',
      campgroundId: request.params.id,
      key,
      question,
      name,
      icon: key,
      value: typeof place?.[key] === 'boolean' ? place[key] : null,
    }));
    return respond.many(
      request,
      rows.filter(({ value }) => answers.includes(String(value))),
    );
  });

  app.get<IdParams>('/campgrounds/:id/review-points', async (request) => {
    const query = request.query as Query;
    const amount = (name: string) => Number(queryText(query, name)) || 0;
    const earned =
      Math.min(10, Math.floor(amount('review-text-count') / 20)) +
      Math.min(10, amount('photo-count')) * 3 +
      Math.min(2, amount('video-count')) * 8;
    const possible = 56;
    return respond.one(request, {
      id: request.params.id,
      type: 'review-points',
      potentialPoints: earned,
      remainingPoints: possible - earned,
    } as AnyResource);
  });

  for (const type of [
    'driving-links',
    'campground-network-connectivities',
    'brand-discounts',
    'instagram-posts',
    'forum-topics',
  ]) {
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
