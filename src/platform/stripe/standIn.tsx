import type { PaymentProviderProps } from './types';

/** Card payment needs no surroundings here. */
export function PaymentProvider({ children }: PaymentProviderProps) {
  return <>{children}</>;
}
