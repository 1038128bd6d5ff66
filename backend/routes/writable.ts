import type { FastifyInstance } from 'fastify';
import { signedIn } from '../conventions';
import type { Database } from '../database';
import { forbidden, gone, notFound } from '../errors';
import { type RequestDocument, type Responder, readDocument } from '../jsonApi';
import type { Table } from '../table';
import type { Resource, User, Values } from '../types';

export interface IdParams {
  Params: { id: string };
}

interface Writable<T extends Resource> {
  path: string;
  table: Table<T>;
  /** Attributes that a client may write, or all but some; what else a request holds is ignored. */
  fields: (keyof T & string)[] | { except: string[] };
  /** What follows from the rest of the request. */
  derive?: (document: RequestDocument) => Values;
  /** A new record from the written values. */
  create: (values: Values, viewer: User, document: RequestDocument) => Omit<T, 'id'>;
  /** Throws when the values (of a new record: all, of a changed one: the merged record) are not valid. */
  validate?: (values: Values) => void;
  /** The user who may change the record; `null` lets every signed-in user do so. */
  ownerOf: (row: T) => string | null | undefined;
  /** Runs after each write, for counters and dependants. */
  changed?: (row: T, change: 'created' | 'updated' | 'deleted', viewer: User) => void;
}

export const only = (values: Values, fields: string[] | { except: string[] }): Values =>
  Object.fromEntries(
    Object.entries(values).filter(([name]) =>
      Array.isArray(fields) ? fields.includes(name) : !fields.except.includes(name),
    ),
  );

/** POST, PATCH and DELETE of one type, with the same rules of ownership everywhere. */
export function writableRoutes<T extends Resource>(
  app: FastifyInstance,
  db: Database,
  respond: Responder,
  { path, table, fields, derive = () => ({}), create, validate, ownerOf, changed }: Writable<T>,
): void {
  const checkOwner = (row: T, viewer: User) => {
    const owner = ownerOf(row);
    if (owner !== null && owner !== viewer.id) throw forbidden();
  };
  const ownRow = (id: string, viewer: User): T => {
    const row = table.get(id);
    if (!row) throw notFound();
    checkOwner(row, viewer);
    return row;
  };

  // A phone that did not hear the answer sends a new record again, under the id that it gave it.
  const createdByClientId = new Map<string, T>();

  app.post(path, async (request, reply) => {
    const viewer = signedIn(request);
    const document = readDocument(request.body);
    const { clientId } = document.values;
    const clientKey = clientId ? `${viewer.id}/${clientId}` : '';
    const known = createdByClientId.get(clientKey);
    if (known && table.get(known.id) !== known) throw gone();
    if (known) return respond.one(request, known);
    const values = { ...only(document.values, fields), ...derive(document) };
    validate?.(values);
    const row = {
      ...create(values, viewer, document),
      ...(clientId ? { clientId } : {}),
      id: db.nextId(),
    } as T;
    // A record may belong to its parent's owner, as the item of a list does.
    checkOwner(row, viewer);
    table.put(row);
    if (clientKey) createdByClientId.set(clientKey, row);
    changed?.(row, 'created', viewer);
    return reply.code(201).send(respond.one(request, row));
  });

  app.patch<IdParams>(`${path}/:id`, async (request) => {
    const viewer = signedIn(request);
    const row = ownRow(request.params.id, viewer);
    const document = readDocument(request.body);
    const values = { ...only(document.values, fields), ...derive(document) };
    validate?.({ ...row, ...values });
    checkOwner({ ...row, ...values }, viewer);
    Object.assign(row, values);
    changed?.(row, 'updated', viewer);
    return respond.one(request, row);
  });

  app.delete<IdParams>(`${path}/:id`, async (request, reply) => {
    const viewer = signedIn(request);
    const row = ownRow(request.params.id, viewer);
    table.delete(row.id);
    changed?.(row, 'deleted', viewer);
    return reply.code(204).send();
  });
}
