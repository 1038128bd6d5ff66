import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { Review } from '@/store/models/resources';

/** When the review was written, for its stars. */
export function useReviewDateLabel({ createdAt }: Pick<Review, 'createdAt'>) {
  const date = new Date(createdAt ?? Number.NaN);
  return isValid(date) ? `Reviewed ${format(date, 'MM/dd/yyyy')}` : undefined;
}
