import type { FastifyRequest } from 'fastify';
import type { Database } from './database';
import { invalid } from './errors';
import { camel, camelKeys, kebab } from './naming';
import { related } from './relations';
import type { AnyResource, Resource, User, Values } from './types';

export interface WireResource {
  id: string;
  type: string;
  attributes: Values;
}

const privateUserAttributes = ['email', 'phone', 'newsletter', 'totalOrvoScans', 'remainingOrvoScans'];

/** The wire form of a record as `viewer` may see it. */
export function toResource(row: Resource, viewer: User | null, fields?: string[]): WireResource {
  const attributes: Values = {};
  for (const [name, value] of Object.entries(row)) {
    if (name === 'id' || name === 'type' || name === 'password' || value === undefined) continue;
    if (row.type === 'users' && row.id !== viewer?.id && privateUserAttributes.includes(name)) continue;
    if (fields && !fields.includes(kebab(name))) continue;
    attributes[kebab(name)] = value;
  }
  return { id: row.id, type: row.type, attributes };
}

export type Query = Record<string, string | string[] | undefined>;

export const queryText = (query: Query, name: string): string | undefined => {
  const value = query[name];
  return Array.isArray(value) ? value.join(',') : value;
};

export interface Page {
  size: number;
  number: number;
}

export function readPage(query: Query, defaultSize = 25): Page {
  const whole = (name: string, fallback: number) => {
    const value = Number.parseInt(queryText(query, `page[${name}]`) ?? '', 10);
    return value > 0 ? value : fallback;
  };
  return { size: Math.min(whole('size', defaultSize), 1000), number: whole('number', 1) };
}

export const cutPage = <T>(rows: T[], { size, number }: Page): T[] =>
  rows.slice((number - 1) * size, number * size);

export const pageMeta = (count: number, { size }: Page) => ({
  'record-count': count,
  'page-count': Math.ceil(count / size),
});

/** Sorts by a JSON:API sort text such as `-official,-created_at`. Unknown names change nothing. */
export function sortRows<T extends Resource>(rows: T[], sort: string | undefined): T[] {
  const keys = (sort ?? '').split(',').filter(Boolean);
  if (keys.length === 0) return rows;
  return [...rows].sort((a, b) => {
    for (const key of keys) {
      const direction = key.startsWith('-') ? -1 : 1;
      const name = camel(key.replace(/^-/, ''));
      const [left, right] = [(a as AnyResource)[name], (b as AnyResource)[name]].map((value) =>
        typeof value === 'number' ? value : String(value ?? ''),
      ) as [string, string];
      if (left !== right) return left < right ? -direction : direction;
    }
    return 0;
  });
}

/** Answers one record or a page of records with what `include` asks for. */
export function createResponder(db: Database) {
  const includedFor = (request: FastifyRequest, rows: Resource[]): WireResource[] => {
    const names = (queryText(request.query as Query, 'include') ?? '').split(',').filter(Boolean);
    // A leaderboard tells the position of one camper: who is asked about, else who asks.
    const positionFor = db.users.get(queryText(request.query as Query, 'position-for') ?? '');
    const found = new Map<string, Resource>();
    for (const row of rows) {
      for (const name of names) {
        for (const other of related(db, row, name, positionFor ?? request.viewer))
          found.set(`${other.type}/${other.id}`, other);
      }
    }
    return [...found.values()].map((row) => toResource(row, request.viewer));
  };
  const fieldsOf = (request: FastifyRequest, type: string | undefined) =>
    queryText(request.query as Query, `fields[${type}]`)
      ?.split(',')
      .map(kebab);

  return {
    one(request: FastifyRequest, row: Resource | null | undefined) {
      if (!row) return { data: null };
      return {
        data: toResource(row, request.viewer, fieldsOf(request, row.type)),
        included: includedFor(request, [row]),
      };
    },
    many(request: FastifyRequest, rows: Resource[], defaultPageSize?: number) {
      const query = request.query as Query;
      const page = readPage(query, defaultPageSize);
      const shown = cutPage(sortRows(rows, queryText(query, 'sort')), page);
      return {
        data: shown.map((row) => toResource(row, request.viewer, fieldsOf(request, row.type))),
        included: includedFor(request, shown),
        meta: pageMeta(rows.length, page),
      };
    },
  };
}

export type Responder = ReturnType<typeof createResponder>;

interface Linkage {
  id?: unknown;
  type?: unknown;
}

export interface RequestDocument {
  id: string | null;
  /** Attributes in camel case, with the id of every single relationship as `…Id`. */
  values: Values;
  relationships: Record<string, Linkage | Linkage[] | null>;
}

/** Reads a JSON:API request body. */
export function readDocument(body: unknown): RequestDocument {
  const data = (body as { data?: Values } | null)?.data;
  if (!data || typeof data !== 'object')
    throw invalid('Invalid document', 'The request needs a data member.');
  const values = { ...(camelKeys(data.attributes ?? {}) as Values) };
  const relationships: RequestDocument['relationships'] = {};
  for (const [name, relation] of Object.entries((data.relationships ?? {}) as Record<string, Values>)) {
    const linkage = (relation?.data ?? null) as Linkage | Linkage[] | null;
    relationships[camel(name)] = linkage;
    if (linkage && !Array.isArray(linkage)) {
      values[`${camel(name)}Id`] = linkage.id === undefined ? null : String(linkage.id);
    }
  }
  return { id: data.id === undefined ? null : String(data.id), values, relationships };
}
