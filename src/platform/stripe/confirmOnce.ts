import type { PaymentOutcome } from './types';

/**
 * The answer to a payment may be lost, and the provider refuses to make it a second time. So after each failure the
 * provider is asked whether the payment has been made.
 */
export async function confirmOnce(
  confirm: () => Promise<PaymentOutcome>,
  isPaid: () => Promise<boolean>,
): Promise<PaymentOutcome> {
  const askIsPaid = () => isPaid().catch(() => false);
  try {
    const outcome = await confirm();
    return outcome.error && (await askIsPaid()) ? {} : outcome;
  } catch (error) {
    if (await askIsPaid()) return {};
    throw error;
  }
}
