import type { ReactNode } from 'react';

export function CampgroundAvailabilityProvider({ children }: { children: ReactNode }) {
  return children;
}
