import pickBy from 'lodash/pickBy';
import type { Review } from '@/store/models/resources';
import type { DraftReview } from '../reviewUISlice';

const written = ['rating', 'title', 'body', 'month', 'site'] as const;

const toText = (name: string, value: unknown) =>
  name === 'month' && value ? String(Number(value)) : String(value ?? '').trim();

/**
 * What was written after a try whose answer was lost: the server then answers the next one with the review that it has
 * from the first.
 */
export const getUnsentChanges = (draft: DraftReview, stored: Review): DraftReview =>
  pickBy(
    Object.fromEntries(written.filter((name) => name in draft).map((name) => [name, draft[name]])),
    (value, name) => toText(name, value) !== toText(name, stored[name as (typeof written)[number]]),
  );
