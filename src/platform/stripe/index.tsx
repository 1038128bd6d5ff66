import type { PaymentProviderProps } from './types';

/** Card payment needs no surroundings in the browser. */
export function PaymentProvider({ children }: PaymentProviderProps) {
  return <>{children}</>;
}

export type { PaymentProviderProps } from './types';
