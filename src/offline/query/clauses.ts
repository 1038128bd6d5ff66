import type { SqlValue } from '@/platform/sqlite';

/** A piece of a statement with the values of its placeholders. */
export interface Clause {
  sql: string;
  values: SqlValue[];
}

export const join = (clauses: Clause[], joiner: string): Clause => ({
  sql: clauses.map(({ sql }) => `(${sql})`).join(joiner),
  values: clauses.flatMap(({ values }) => values),
});

/** Requires every condition; without any it is empty. */
export function combineAndClauses(conditions: Clause[]): Clause {
  const { sql, values } = join(conditions, ' AND ');
  return { sql: sql && `WHERE ${sql}`, values };
}

export const between = (column: string, a: number, b: number): Clause => ({
  sql: `${column} BETWEEN ? AND ?`,
  values: [Math.min(a, b), Math.max(a, b)],
});

const orders = new Map<unknown, string>([
  ['name-raw', 'name ASC'],
  ['-reviews-count', 'reviews_count DESC'],
]);

export const sortBuilder = (sort: unknown): string =>
  `ORDER BY ${orders.get(sort) ?? 'rating DESC, reviews_count DESC'}`;
