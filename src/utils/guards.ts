import { AssertionError } from './errors';

export function assertIsDefined<T>(value: T): asserts value is NonNullable<T> {
  if (value === undefined || value === null) {
    throw new AssertionError(`Expected 'val' to be defined, but received ${value}`);
  }
}

/** Only a missing value is undefined; null counts as present. */
export const isDefined = <T>(value: T | undefined): value is T => value !== undefined;

export const isDictionary = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export interface HttpClientError extends Error {
  isAxiosError: true;
  code?: string;
  response?: { status?: number; headers?: Record<string, unknown> };
}

export const isHttpClientError = (error: unknown): error is HttpClientError =>
  isDictionary(error) && error.isAxiosError === true;

export const isMediaUpload = (media: unknown): boolean => isDictionary(media) && Boolean(media.path);

export const isSearchResult = (model: unknown): boolean =>
  isDictionary(model) && (model.type === 'campgroundSearchResults' || model.type === 'locationSearchResults');

export const isAddressAutocomplete = (result: unknown): boolean =>
  isDictionary(result) && 'address' in result && result.placeType === 'address';
