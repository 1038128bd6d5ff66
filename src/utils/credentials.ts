import isPlainObject from 'lodash/isPlainObject';
import { snakeCase } from './words';

export const MASK = '***';
const secretWords = new Set(['password', 'token', 'assertion', 'secret', 'secrets']);

export const isCredential = (name: string) =>
  snakeCase(name)
    .split('_')
    .some((word) => secretWords.has(word));

/** A copy in which every credential, at any depth, is masked. */
export function maskCredentials(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(maskCredentials);
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value as object).map(([name, member]) => [
      name,
      isCredential(name) ? MASK : maskCredentials(member),
    ]),
  );
}
