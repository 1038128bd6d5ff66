/** What is known when a camper presses "Confirm and Pay" or "Resubmit Payment". */
export interface PaymentFacts {
  reservationId?: string;
  /** What the server still asks to be paid, as the provider's client secrets. The first one counts. */
  pendingSecrets: string[];
  /** What the provider has confirmed since the wizard opened. */
  confirmedSecrets: string[];
  /** The server has taken the paid booking. */
  isCommitted: boolean;
  /** The provider wants to know who pays. */
  hasEmail: boolean;
}

export type PaymentStep =
  { type: 'showReceipt' } | { type: 'commit' } | { type: 'charge'; secret: string } | { type: 'refuse' };

/** What a press does: nothing that is paid is charged again, and nothing that is booked is booked again. */
export function getPaymentStep(facts: PaymentFacts): PaymentStep {
  const { reservationId, pendingSecrets, confirmedSecrets, isCommitted, hasEmail } = facts;
  if (!reservationId) return { type: 'refuse' };
  if (isCommitted) return { type: 'showReceipt' };
  const [secret] = pendingSecrets;
  // The server may strike out what is paid before it has taken the booking.
  const isPaid = secret ? confirmedSecrets.includes(secret) : confirmedSecrets.length > 0;
  if (isPaid) return { type: 'commit' };
  return secret && hasEmail ? { type: 'charge', secret } : { type: 'refuse' };
}
