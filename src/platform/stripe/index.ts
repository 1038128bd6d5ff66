import { lazy } from 'react';
import * as standIn from './standIn';
import type { CardPayment } from './types';

export { PaymentProvider } from './standIn';
export type * from './types';

// Written out in full, so that the bundler leaves the test form out of production builds.
const loadTestForm = process.env.EXPO_PUBLIC_ENV === 'prod' ? undefined : () => import('./testCardForm');

/** The provider has no form for the browser here: in development builds a test form stands in for it. */
export const cardPayment: CardPayment = loadTestForm
  ? {
      ...standIn.cardPayment,
      CardForm: lazy(async () => ({ default: (await loadTestForm()).TestCardForm })),
      confirmPayment: async (...payment) => (await loadTestForm()).confirmTestPayment(...payment),
      askBankAgain: async (secret) => (await loadTestForm()).askTestBank(secret),
      getPaymentState: async (secret) => (await loadTestForm()).getTestPaymentState(secret),
    }
  : standIn.cardPayment;
