import { useCallback } from 'react';

/** Asks a camper who stands at a campground how it is. As long as there is no field report to fill in, it doesn't. */
export function useFieldReportCheck() {
  const checkAtCampground = useCallback(() => undefined, []);
  return { checkAtCampground };
}
