import type { FastifyInstance } from 'fastify';
import type { Database } from '../database';
import { notFound } from '../errors';
import { cutPage, type Query, queryText, type Responder, readPage } from '../jsonApi';
import { activeContests, leaderboardOf } from '../leaderboard';
import type { IdParams } from './writable';

export function contestRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  app.get('/contests', async (request) => {
    const isActive = queryText(request.query as Query, 'filter[active]') === 'true';
    return respond.many(request, isActive ? activeContests(db) : db.other('contests').all(), 200);
  });

  app.get<IdParams>('/contests/:id/sponsors', async (request) => {
    const sponsors = db.other('sponsors').all();
    return respond.many(
      request,
      sponsors.filter((sponsor) => sponsor.contestId === request.params.id),
    );
  });

  app.get<IdParams>('/contests/:id/leaderboard', async (request) => {
    const query = request.query as Query;
    const board = leaderboardOf(db, request.params.id, queryText(query, 'position-for'));
    if (!board) throw notFound('contest');
    // No meta here: the app counts the pages from `participants`.
    return respond.one(request, {
      ...board,
      rankedUserInfo: cutPage(board.rankedUserInfo, readPage(query, 50)),
    } as typeof board);
  });
}
