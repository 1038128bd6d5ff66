import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { isShowName } from './data/remoteShows';
import type { Database } from './database';
import { invalid } from './errors';
import type { OfflineSwitches } from './offline/transfer';

interface Fault {
  path: RegExp;
  method?: string;
  status?: number;
  explain?: boolean;
  delayMs?: number;
  drop?: boolean;
  lose?: boolean;
  times: number;
}

interface FaultRequest extends Omit<Partial<Fault>, 'path'> {
  path?: string;
}

interface LoggedRequest {
  method: string;
  url: string;
  status: number;
}

const LOG_LENGTH = 2000;
const secretParameters = /([?&][^=&]*(?:token|password|assertion)[^=&]*=)[^&]*/gi;

/** Switches for tests: make requests slow, failing or unanswered, read what was asked, start afresh. */
export function addFaults(app: FastifyInstance, db: Database): void {
  let faults: Fault[] = [];
  let log: LoggedRequest[] = [];
  const lost = new WeakSet<FastifyRequest>();
  const remember = ({ method, url }: FastifyRequest, status: number) => {
    log.push({ method, url: url.replace(secretParameters, '$1…'), status });
    if (log.length > LOG_LENGTH) log.shift();
  };

  app.addHook('onRequest', async (request, reply) => {
    if (request.url.startsWith('/__test/') || request.method === 'OPTIONS') return;
    const fault = faults.find(
      ({ path, method, times }) =>
        times > 0 && path.test(request.url) && (!method || method.toUpperCase() === request.method),
    );
    if (!fault) return;
    fault.times -= 1;
    if (fault.delayMs) await wait(fault.delayMs);
    if (fault.lose) lost.add(request);
    if (fault.drop) {
      remember(request, 0);
      reply.hijack();
      request.raw.socket.destroy();
    } else if (fault.status) {
      const errors = [{ title: 'Switched on', detail: `A test asked for status ${fault.status}.` }];
      return reply.code(fault.status).send(fault.status === 422 || fault.explain ? { errors } : {});
    }
  });

  app.addHook('onSend', async (request, reply) => {
    if (!lost.has(request)) return;
    remember(request, reply.statusCode);
    reply.hijack();
    request.raw.socket.destroy();
  });

  app.addHook('onResponse', async (request, reply) => {
    if (request.url.startsWith('/__test/') || request.method === 'OPTIONS') return;
    remember(request, reply.statusCode);
  });

  app.post('/__test/faults', async (request, reply) => {
    const { path, ...fault } = (request.body ?? {}) as FaultRequest;
    if (!path) throw invalid('Path missing', 'A fault needs a path pattern.');
    faults.push({ times: Number.POSITIVE_INFINITY, ...fault, path: new RegExp(path) });
    return reply.code(204).send();
  });
  app.delete('/__test/faults', async (_request, reply) => {
    faults = [];
    return reply.code(204).send();
  });
  app.get('/__test/requests', async () => log);
  app.post('/__test/offline-database', async (request, reply) => {
    db.offlineSwitches = (request.body ?? {}) as OfflineSwitches;
    return reply.code(204).send();
  });
  app.post('/__test/remote-config', async (request, reply) => {
    const { shows = [], values = {} } = (request.body ?? {}) as { shows?: string[]; values?: object };
    const unknown = shows.filter((name) => !isShowName(name));
    if (unknown.length > 0) throw invalid('Unknown show', `There is no ${unknown.join(', ')}.`);
    db.shows = shows.filter(isShowName);
    db.remoteValues = values as Database['remoteValues'];
    return reply.code(204).send();
  });
  app.post('/__test/token-expiry', async (_request, reply) => {
    db.accessTokensValidFrom = Date.now() + 1;
    return reply.code(204).send();
  });
  app.post('/__test/reset', async (_request, reply) => {
    faults = [];
    log = [];
    db.reset();
    return reply.code(204).send();
  });
}
