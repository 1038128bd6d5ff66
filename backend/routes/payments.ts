import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Database } from '../database';
import { type PaymentIntent, paymentIntents } from '../payments';

const REFUSED = '4000000000000002';
const ASKS = '4000002500003155';

interface PaymentRequest {
  Params: { secret: string };
  Body: { card?: string; isApproved?: boolean };
}

const problem = (message: string) => ({ error: { message } });

/** The payment provider, as the browser's test card form knows it. Each card has one behaviour. */
export function paymentRoutes(app: FastifyInstance, db: Database): void {
  const intentOf = (request: FastifyRequest<PaymentRequest>) =>
    paymentIntents(db)
      .all()
      .find(({ secret }) => secret === request.params.secret) as PaymentIntent | undefined;

  app.get<PaymentRequest>('/provider/payments/:secret', async (request, reply) => {
    const intent = intentOf(request);
    return intent ? { status: intent.status } : reply.code(404).send(problem('No such payment.'));
  });

  app.post<PaymentRequest>('/provider/payments/:secret/confirm', async (request, reply) => {
    const intent = intentOf(request);
    if (!intent) return reply.code(404).send(problem('No such payment.'));
    if (intent.status === 'succeeded' || intent.status === 'canceled')
      return reply.code(400).send(problem(`This payment has the status ${intent.status}.`));
    const { card, isApproved } = request.body;
    if (isApproved !== undefined && intent.status !== 'requires_action')
      return reply.code(400).send(problem('The bank does not wait for an answer any more.'));
    if (card === REFUSED || isApproved === false) {
      intent.status = 'requires_payment_method';
      return reply.code(402).send(problem('Your card was declined.'));
    }
    intent.status = card === ASKS && !isApproved ? 'requires_action' : 'succeeded';
    return { status: intent.status };
  });
}
