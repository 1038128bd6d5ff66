import isEmpty from 'lodash/isEmpty';
import isEqual from 'lodash/isEqual';
import type { FormValues } from '@/components/form/types';
import type { Reservation, User } from '@/store/models/resources';

/** What the form follows beside the camper's own changes. */
export interface Watched {
  pricing?: Reservation['pricingInformation'];
  userId?: string;
  email?: string | null;
}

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
  if (now.userId && !before.userId) Object.assign(changes, { userId: now.userId, name: user?.name });
  if (now.email && !before.email) changes.email = now.email;
  return changes;
}
