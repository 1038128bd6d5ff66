import type { CardPayment, PaymentProviderProps } from './types';

/** Card payment needs no surroundings here. */
export function PaymentProvider({ children }: PaymentProviderProps) {
  return <>{children}</>;
}

export const cardPayment: CardPayment = {
  CardFormContainer: ({ children }) => <>{children}</>,
  confirmPayment: async () => ({ error: { message: 'Card payment is not set up' } }),
};
