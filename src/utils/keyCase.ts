import isPlainObject from 'lodash/isPlainObject';
import { camelCase, kebabCase, lowerCase, snakeCase, startCase } from './words';

type Convert = (text?: string) => string;

// Answers repeat the same few hundred keys thousands of times, and cutting words is slow.
const MAX_CACHED_KEYS = 5000;

function cached(convert: (text: string) => string): Convert {
  const results = new Map<string, string>();
  return (text = '') => {
    const known = results.get(text);
    if (known !== undefined) return known;
    const result = convert(text);
    if (results.size >= MAX_CACHED_KEYS) results.clear();
    results.set(text, result);
    return result;
  };
}

export const camelAllowDot = cached((text) => text.split('.').map(camelCase).join('.'));
export const snakeAllowDotNotation = cached((text) => text.split('.').map(snakeCase).join('.'));
export const kebabAllowNotations = cached((text) => text.replace(/[^.[\]]+/g, (piece) => kebabCase(piece)));

function convertKeys(value: unknown, convert: Convert): unknown {
  if (typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map((item) => convertKeys(item, convert));
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value as object).map(([key, item]) => [convert(key), convertKeys(item, convert)]),
  );
}

export const camelKeys = <T = unknown>(value: unknown) => convertKeys(value, camelAllowDot) as T;
export const snakeKeys = <T = unknown>(value: unknown) => convertKeys(value, snakeAllowDotNotation) as T;
export const kebabKeys = <T = unknown>(value: unknown) => convertKeys(value, kebabAllowNotations) as T;

export function renameKeys(
  object: object,
  names: Record<string, string | undefined>,
): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(object).map(([key, value]) => [(Object.hasOwn(names, key) && names[key]) || key, value]),
  );
}

export function lowerCaseWithSpace(object: object): Record<string, unknown> {
  return Object.fromEntries(Object.entries(object).map(([key, value]) => [lowerCase(startCase(key)), value]));
}
