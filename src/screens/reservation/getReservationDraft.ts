import type { Draft } from '@/actions/write';
import { hasPassed } from '@/components/datePicker/hasPassed';
import type { Campground, User } from '@/store/models/resources';
import { isCampgroundAvailable } from '../campground/availability/isCampgroundAvailable';

type Place = Pick<Campground, 'blockedDates' | 'availabilityHorizonEndDate'> & { id?: string };

interface Dates {
  startDate?: string | null;
  endDate?: string | null;
}

/** A booking as it begins: who books, as far as known, and the dates of the search where the place is free. */
export function getReservationDraft(place: Place, user: User | null | undefined, search: Dates = {}) {
  const { startDate, endDate } = search;
  const draft: Draft<'reservations'> = { type: 'reservations', campgroundId: place.id };
  if (user) {
    const { id: userId, email, phone, fullName, name } = user;
    Object.assign(draft, { userId, email, phone, name: fullName || name });
  }
  if (!hasPassed(startDate) && isCampgroundAvailable(startDate, endDate, place))
    Object.assign(draft, { startDate, endDate });
  return draft;
}
