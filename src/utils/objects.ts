import isPlainObjectValue from 'lodash/isPlainObject';
import { snakeCase } from './words';

type Dictionary<T = unknown> = Record<string, T>;

export const objectKeys = <T extends object>(object: T) => Object.keys(object) as (keyof T & string)[];
export const objectValues = <T extends object>(object: T) => Object.values(object) as T[keyof T][];
export const objectEntries = <T extends object>(object: T) =>
  Object.entries(object) as [keyof T & string, T[keyof T]][];

export const isPlainObject = (value: unknown): value is Dictionary => isPlainObjectValue(value);

/** The value under the first key: takes the single model out of a map of models by id. */
export function firstObject<T>(object: Dictionary<T> | null | undefined): T | undefined {
  return isPlainObject(object) ? (Object.values(object)[0] as T | undefined) : undefined;
}

export function toKeyValuePair(value: unknown): { key: string; value: unknown }[] {
  return isPlainObject(value) ? Object.entries(value).map(([key, item]) => ({ key, value: item })) : [];
}

export function mapObject<T extends object, R>(
  object: T,
  fn: (value: T[keyof T], key: keyof T & string) => R,
): Record<keyof T & string, R> {
  return Object.fromEntries(objectEntries(object).map(([key, value]) => [key, fn(value, key)])) as Record<
    keyof T & string,
    R
  >;
}

/** Rebuilds lists and objects at every depth, each leaf replaced by fn(leaf, key or index). */
export function deepMap(value: unknown, fn: (leaf: unknown, key: string | number) => unknown): unknown {
  const mapItem = (item: unknown, key: string | number) =>
    Array.isArray(item) || isPlainObject(item) ? deepMap(item, fn) : fn(item, key);
  if (Array.isArray(value)) return value.map(mapItem);
  return isPlainObject(value) ? mapObject(value, mapItem) : value;
}

function toJsonText(value: unknown): string | undefined {
  try {
    return JSON.stringify(value);
  } catch {
    return Object.prototype.toString.call(value);
  }
}

/** Parameters of an app-analytics event: one level, snake-case names, text values. */
export function flattenAndFormatKeys(params: object): Dictionary<string> {
  const flat: Dictionary = {};
  for (const [key, value] of Object.entries(params)) {
    if (isPlainObject(value)) Object.assign(flat, value);
    else flat[key] = value;
  }
  const result: Dictionary<string> = {};
  for (const [key, value] of Object.entries(flat)) {
    const text = typeof value === 'string' ? value : toJsonText(value);
    if (text !== undefined) result[snakeCase(key)] = text;
  }
  return result;
}

export const stringifyObjectValues = (object: object): Dictionary<string> =>
  mapObject(object, (value) => String(value));

/** Every element of the lists found at any depth of nested objects, in order and without repeats. */
export function extractUniqueStringArrayFromRecursiveStringArrayObject(object: object): unknown[] {
  const found = new Set<unknown>();
  const visited = new Set<unknown>();
  const visit = (value: unknown) => {
    if (Array.isArray(value)) {
      for (const item of value) found.add(item);
    } else if (value && typeof value === 'object' && !visited.has(value)) {
      visited.add(value);
      Object.values(value).forEach(visit);
    }
  };
  visit(object);
  return [...found];
}
