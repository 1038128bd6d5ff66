import type { Database } from './database';
import type { AnyResource } from './types';

/** What the payment provider keeps: one for each amount that a reservation has asked for. */
export interface PaymentIntent extends AnyResource {
  reservationId: string;
  secret: string;
  amount: string;
  status: 'requires_payment_method' | 'requires_action' | 'succeeded' | 'canceled';
}

export const paymentIntents = (db: Database) => db.other('payment-intents');

const intentsOf = (db: Database, { id }: AnyResource) =>
  paymentIntents(db)
    .all()
    .filter((intent) => intent.reservationId === id) as PaymentIntent[];

export const isPaid = (db: Database, reservation: AnyResource) =>
  intentsOf(db, reservation).some(
    ({ status, amount }) => status === 'succeeded' && amount === reservation.total,
  );

/** Asks for the reservation's total. What was asked for before and is not paid yet lapses. */
export function requestPayment(db: Database, reservation: AnyResource): void {
  const open = intentsOf(db, reservation).filter(({ status }) => status !== 'canceled');
  let current = open.find(({ amount }) => amount === reservation.total);
  for (const intent of open) {
    if (intent !== current && intent.status !== 'succeeded') intent.status = 'canceled';
  }
  if (!current) {
    const id = `pi_dev${db.nextId()}`;
    current = {
      id,
      type: 'payment-intents',
      reservationId: reservation.id,
      secret: `${id}_secret_dev`,
      amount: String(reservation.total),
      status: 'requires_payment_method',
    };
    paymentIntents(db).put(current);
  }
  reservation.pendingChargeSecrets = [current.secret];
}
