import isEmpty from 'lodash/isEmpty';
import isEqual from 'lodash/isEqual';
import type { FormValues } from '@/components/form/types';
import type { Reservation, User } from '@/store/models/resources';

type Stay = Pick<Partial<Reservation>, 'startDate' | 'endDate'>;

/** What the form follows beside the camper's own changes. */
export interface Watched {
  pricing?: Reservation['pricingInformation'];
  /** The dates that the server knows. */
  stay?: Stay;
  userId?: string;
  fullName?: string | null;
  email?: string | null;
}

const noSite = { campsiteId: null, campgroundAccommodationId: null };

const isMoved = (before: Stay = {}, now: Stay = {}) =>
  Boolean(before.startDate && before.endDate) &&
  (before.startDate !== now.startDate || before.endDate !== now.endDate);

/** A site was chosen among those that are free on its dates: with other dates it has to be chosen again. */
export const withoutOldSite = (changeset: FormValues, saved: Stay): FormValues =>
  isMoved(saved, { ...saved, ...changeset }) ? { ...changeset, ...noSite } : changeset;

const oneGuest = { guestCount: 1 };

const fromServer = (pricing: NonNullable<Watched['pricing']>) =>
  'adultCount' in pricing ? { ...pricing, guestCount: 0, adultCount: 1 } : { ...pricing };

function getPricing(pricing: unknown, served: Watched['pricing'], before: Watched['pricing']) {
  const current = isEmpty(pricing) ? (isEmpty(served) ? oneGuest : served) : pricing;
  // Only what the server has just changed: a camper may well want to come alone.
  const takesServed = served && !isEmpty(served) && !isEqual(served, before) && isEqual(current, oneGuest);
  return takesServed && !isEqual(served, oneGuest) ? fromServer(served) : current;
}

/** The values to write into the form after `before` has become `now`. */
export function getWatchedValues(
  values: FormValues,
  before: Watched,
  now: Watched,
  user?: User | null,
): FormValues {
  const changes: FormValues = {};
  const pricing = getPricing(values.pricingInformation, now.pricing, before.pricing);
  if (!isEqual(pricing, values.pricingInformation)) changes.pricingInformation = pricing;
  if (isMoved(before.stay, now.stay)) Object.assign(changes, noSite);
  if (now.userId && !before.userId)
    Object.assign(changes, { userId: now.userId, name: now.fullName || user?.name });
  // Right after a sign-in only the short name may be known.
  else if (now.fullName && !before.fullName && values.name === user?.name) changes.name = now.fullName;
  if (now.email && !before.email) changes.email = now.email;
  return changes;
}
