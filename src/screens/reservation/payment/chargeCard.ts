import { cardPayment, type PaymentState } from '@/platform/stripe';
import type { User } from '@/store/models/resources';

const INCOMPLETE = 'Card details not complete';
export const CANCELLED = 'Cancelled by user';
const ENTER_CARD = 'Please enter Card Details';
const VERIFY_CARD = 'There was an issue with the payment. Please verify the card details and try again.';

export interface ChargeResult {
  /** Missing when the provider can't be asked. */
  state?: PaymentState;
  /** Without an answer to the charge the card may still be charged a little later. */
  isAnswered: boolean;
  /** For the camper. */
  message: string;
}

const toMessage = (message?: string) => {
  if (message === CANCELLED) return CANCELLED;
  return message === INCOMPLETE ? ENTER_CARD : VERIFY_CARD;
};

/** Pays with the card in the provider's form. What the answer leaves open the provider is asked about. */
export async function chargeCard(secret: string, user: User, address: unknown): Promise<ChargeResult> {
  const charge = cardPayment.confirmPayment(secret, {
    email: user.email ?? '',
    name: user.name ?? undefined,
    address: {
      city: user.city ?? undefined,
      country: 'US',
      line1: typeof address === 'string' ? address : undefined,
      line2: user.regionName ?? undefined,
    },
  });
  const { message, isAnswered } = await charge.then(
    ({ error }) => ({ message: error && (error.message ?? ''), isAnswered: true }),
    ({ message }: Error) => ({ message, isAnswered: message === INCOMPLETE || message === CANCELLED }),
  );
  if (message === undefined) return { state: 'paid', isAnswered, message: '' };
  // A payment that was made before is refused as well.
  const state = await cardPayment.getPaymentState(secret).catch(() => undefined);
  return { state, isAnswered, message: toMessage(message) };
}
