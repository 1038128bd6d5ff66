import { createContext } from 'react';

/** The dates chosen on a place's page. */
export const CampgroundAvailabilityContext = createContext<{
  startDate: string | null;
  endDate: string | null;
}>({ startDate: null, endDate: null });
