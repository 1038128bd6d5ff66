import pickBy from 'lodash/pickBy';
import type { DraftReview } from '../reviewUISlice';

const textFields = ['title', 'body', 'month', 'site'] as const;

/** The text fields in which a review differs from its saved copy. */
export function getTextChanges(review: DraftReview, saved: DraftReview): DraftReview {
  const texts = Object.fromEntries(textFields.map((name) => [name, review[name]]));
  // An empty field is as good as none.
  return pickBy(texts, (value, name) => (value || '') !== (saved[name as keyof DraftReview] || ''));
}
