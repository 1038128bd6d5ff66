import isEmpty from 'lodash/isEmpty';
import isPlainObject from 'lodash/isPlainObject';
import { type JsonApiDocument, normalizeDocument } from './normalizeDocument';

/** A document with its resources by type and id; error documents pass, an answer without data gives null. */
export function normalizeJSONApiResponse(body: unknown): unknown {
  if (!isPlainObject(body)) return null;
  const document = body as JsonApiDocument;
  if ('errors' in document) return document;
  if (isEmpty(document.data)) return null;
  return { ...document, data: normalizeDocument(document) };
}
