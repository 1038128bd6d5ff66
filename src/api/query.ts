import isPlainObject from 'lodash/isPlainObject';
import { kebabKeys, snakeKeys } from '@/utils/keyCase';
import { getClientInstanceType } from './paths';

export type QueryParams = Record<string, unknown> | { name: string; value: unknown }[];

export const BRACKET_REGEX = /\[\]$/;

function convertKeys(path: string, params: QueryParams): QueryParams {
  switch (getClientInstanceType(path)) {
    case 'quarvelModelInstance':
      return kebabKeys(params);
    case 'authInstance':
      return snakeKeys(params);
    default:
      return params;
  }
}

/** The query text of a request, with nested values in bracketed names. */
export function serializeQueryParams(path: string, params?: QueryParams | null): string {
  if (!params) return '';
  const pairs: string[] = [];

  const add = (name: string, value: unknown) => {
    if (value !== undefined) pairs.push(`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  };

  const emit = (name: string, value: unknown) => {
    if (Array.isArray(value)) {
      value.forEach((element, index) => {
        if (BRACKET_REGEX.test(name)) add(name, element);
        else
          emit(element !== null && typeof element !== 'object' ? `${name}[]` : `${name}[${index}]`, element);
      });
    } else if (isPlainObject(value)) {
      for (const [key, member] of Object.entries(value as object)) emit(`${name}[${key}]`, member);
    } else {
      add(name, value);
    }
  };

  const converted = convertKeys(path, params);
  if (Array.isArray(converted)) for (const { name, value } of converted) add(name, value);
  else for (const [name, value] of Object.entries(converted)) emit(name, value);
  return pairs.join('&');
}
