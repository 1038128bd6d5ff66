import { differenceInMinutes } from 'date-fns/differenceInMinutes';

/** Whether an account was made just now: signing in with a provider joins and signs in at once. */
export const isNewUser = (user?: { createdAt?: string | null } | null): boolean =>
  Boolean(user) && differenceInMinutes(Date.now(), user?.createdAt ?? Number.NaN) < 5;
