import type { ComponentType, ReactElement, ReactNode } from 'react';

export interface PaymentProviderProps {
  publishableKey: string;
  children: ReactElement | ReactElement[];
}

export interface CardFormProps {
  /** Told of each change. The card itself never leaves the form. */
  onChange(isComplete: boolean): void;
  errorColor: string;
  /** From design units to the height on this screen. */
  scaleHeight(size: number): number;
}

export interface BillingDetails {
  email: string;
  name?: string;
  address: { country: string; city?: string; line1?: string; line2?: string };
}

/** Without an error the card is charged. */
export interface PaymentOutcome {
  error?: { message?: string };
}

export interface CardPayment {
  /** The provider's own form; missing where cards can't be taken. At most one may show. */
  CardForm?: ComponentType<CardFormProps>;
  /** Stands around the screen that holds the form. */
  CardFormContainer: ComponentType<{ children: ReactNode }>;
  /** Charges the card in the form for the payment behind the client secret. */
  confirmPayment(clientSecret: string, billing: BillingDetails): Promise<PaymentOutcome>;
}
