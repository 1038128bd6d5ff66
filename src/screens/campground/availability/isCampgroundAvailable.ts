import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { DATE_FORMAT } from '@/components/datePicker/constants';
import type { Campground } from '@/store/models/resources';

export type AvailabilityFacts = Pick<Campground, 'blockedDates' | 'availabilityHorizonEndDate'>;

type DateText = string | null | undefined;

/** How far ahead the full nights of a campground are known when it doesn't say so itself. */
const MONTHS_KNOWN = 3;

/**
 * Whether a campground has room for a stay, as far as the device can tell; nothing when it can't. Calendar dates in
 * this form compare as texts, whatever the time zone. The day of departure needs no free night.
 */
export function isCampgroundAvailable(
  start: DateText,
  end: DateText,
  campground: AvailabilityFacts | null | undefined,
): boolean | undefined {
  const { blockedDates, availabilityHorizonEndDate } = campground ?? {};
  if (!blockedDates || !start || !end || end <= start) return undefined;
  const horizon = availabilityHorizonEndDate || format(addMonths(new Date(), MONTHS_KNOWN), DATE_FORMAT);
  if (end > horizon) return undefined;
  return !blockedDates.some((date) => date >= start && date < end);
}
