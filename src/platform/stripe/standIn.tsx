import type { CardPayment, PaymentProviderProps } from './types';

/** Card payment needs no surroundings here. */
export function PaymentProvider({ children }: PaymentProviderProps) {
  return <>{children}</>;
}

const NOT_SET_UP = 'Card payment is not set up';

export const cardPayment: CardPayment = {
  CardFormContainer: ({ children }) => <>{children}</>,
  confirmPayment: async () => ({ error: { message: NOT_SET_UP } }),
  askBankAgain: async () => undefined,
  getPaymentState: async () => {
    throw new Error(NOT_SET_UP);
  },
};
