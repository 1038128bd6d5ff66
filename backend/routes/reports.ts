import type { FastifyInstance } from 'fastify';
import { signedIn } from '../conventions';
import type { Database } from '../database';
import { invalid } from '../errors';
import { type Query, queryText, type Responder, readDocument } from '../jsonApi';

/** What campers send in: reports about content, network measurements, survey answers. */
export function reportRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  app.get('/network-reports', async (request) => {
    const authorId = queryText(request.query as Query, 'filter[author-id]');
    const reports = db.other('network-reports').all();
    return respond.many(
      request,
      reports.filter((report) => report.authorId === authorId),
      200,
    );
  });

  app.post('/flags', async (request, reply) => {
    const viewer = signedIn(request);
    const { values } = readDocument(request.body);
    if (!values.reason) throw invalid('Reason', "Reason can't be blank.");
    const [known] = db
      .other('flags')
      .where(
        ({ authorId, clientId }) =>
          authorId === viewer.id && Boolean(clientId) && clientId === values.clientId,
      );
    if (known) return respond.one(request, known);
    const createdAt = new Date().toISOString();
    const row = { ...values, id: db.nextId(), type: 'flags', authorId: viewer.id, createdAt };
    return reply.code(201).send(respond.one(request, db.other(row.type).put(row)));
  });

  // Campers without an account measure too.
  app.post('/network-reports', async (request, reply) => {
    const { values } = readDocument(request.body);
    if (!db.places.get(String(values.campgroundId))) throw invalid('Campground', 'Campground must exist.');
    const createdAt = new Date().toISOString();
    const authorId = request.viewer?.id ?? null;
    const row = { ...values, id: db.nextId(), type: 'network-reports', authorId, createdAt };
    return reply.code(201).send(respond.one(request, db.other(row.type).put(row)));
  });

  // The survey is also shown to campers without an account.
  app.post('/nps-surveys', async (request, reply) => {
    const { values } = readDocument(request.body);
    const row = { ...values, id: db.nextId(), type: 'nps-surveys' };
    return reply.code(201).send(respond.one(request, db.other(row.type).put(row)));
  });
}
