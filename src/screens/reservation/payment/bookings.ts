import { keyValueStorage } from '@/platform/keyValueStorage';
import type { PaymentState } from '@/platform/stripe';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { isDictionary } from '@/utils/guards';

interface Stay {
  /** The reservation's id. */
  id: string;
  campgroundId?: string;
  placeName?: string;
  total: string;
  /** The camper has heard that the money is taken though the stay is not booked. */
  isTold?: boolean;
}

/** The card may be charged. The provider tells by the client secret, which is kept no longer than that. */
interface Charging extends Stay {
  state: 'charging';
  secret: string;
  startedAt: number;
}

interface Charged extends Stay {
  /** "lost": the server no longer has the reservation that was paid for. */
  state: 'paid' | 'booked' | 'lost';
}

/**
 * What is known of a reservation's payment: one record from before the card is charged until the camper has heard that
 * the stay is booked. It is saved for each user apart, and not in the store, which is saved a little later.
 */
export type Booking = Charging | Charged;

const states: unknown[] = ['charging', 'paid', 'booked', 'lost'] satisfies Booking['state'][];
const isBooking = (saved: unknown): saved is Booking => isDictionary(saved) && states.includes(saved.state);

const getKey = (userId: string) => `bookings/${userId}`;

export async function readBookings(userId: string | null): Promise<Booking[]> {
  const saved = userId && (await keyValueStorage.getItem(getKey(userId)));
  if (!saved) return [];
  try {
    const bookings: unknown = JSON.parse(saved);
    return Array.isArray(bookings) ? bookings.filter(isBooking) : [];
  } catch (error) {
    AnalyticsService.exception('bookings_read_error', error);
    return [];
  }
}

function makeQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const turn = last.then(task);
    last = turn.catch(() => undefined);
    return turn;
  };
}

const inSavingTurn = makeQueue();

/** Payments and questions about them take turns: an answer from the middle of a payment would mislead. */
export const inPaymentTurn = makeQueue();

type Change = (saved?: Booking) => Booking | undefined;

/** Without a result of `change` the record goes. */
export const changeBooking = (userId: string, id: string, change: Change): Promise<void> =>
  inSavingTurn(async () => {
    const bookings = await readBookings(userId);
    const changed = change(bookings.find((booking) => booking.id === id));
    const others = bookings.filter((booking) => booking.id !== id);
    const next = changed ? [...others, changed] : others;
    if (next.length > 0) await keyValueStorage.setItem(getKey(userId), JSON.stringify(next));
    else if (bookings.length > 0) await keyValueStorage.removeItem(getKey(userId));
  });

export const forgetBookings = (userId: string): Promise<void> =>
  inSavingTurn(() => keyValueStorage.removeItem(getKey(userId)));

/** After the charge: a copy that stays behind only leads to another question to the provider. */
export const noteBooking = (userId: string, id: string, change: Change): Promise<void> =>
  changeBooking(userId, id, change).catch((error) =>
    AnalyticsService.exception('bookings_write_error', error),
  );

/** By then the provider has given up on a card whose answer was lost. */
const LATEST_CHARGE_MS = 2 * 60_000;

/** What the provider's answer makes of a record. Nothing when the card was not charged and won't be. */
export function getAnsweredBooking(booking: Booking, answer: PaymentState, now: number): Booking | undefined {
  if (booking.state !== 'charging') return booking;
  const { secret: _secret, startedAt, ...stay } = booking;
  if (answer === 'paid') return { ...stay, state: 'paid' };
  const age = now - startedAt;
  // A clock may also be set back a little.
  const mayStillBeCharged = answer === 'unpaid' && Math.abs(age) < LATEST_CHARGE_MS;
  return mayStillBeCharged ? booking : undefined;
}
