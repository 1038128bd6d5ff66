import { cardPayment } from '@/platform/stripe';
import type { User } from '@/store/models/resources';
import { QuarvelError } from '@/utils/errors';

const INCOMPLETE = 'Card details not complete';
const ENTER_CARD = 'Please enter Card Details';
const VERIFY_CARD = 'There was an issue with the payment. Please verify the card details and try again.';

/** Pays with the card in the provider's form. Fails with a text for the camper. */
export async function chargeCard(secret: string, user: User | null | undefined, address: unknown) {
  const { error } = await cardPayment.confirmPayment(secret, {
    email: user?.email ?? '',
    name: user?.name ?? undefined,
    address: {
      city: user?.city ?? undefined,
      country: 'US',
      line1: typeof address === 'string' ? address : undefined,
      line2: user?.regionName ?? undefined,
    },
  });
  if (error) throw new QuarvelError(error.message === INCOMPLETE ? ENTER_CARD : VERIFY_CARD);
}
