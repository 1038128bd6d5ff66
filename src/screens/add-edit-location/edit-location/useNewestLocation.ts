import { useState } from 'react';
import type { LocationModel } from '../LocationRecord';
import { useLocationModel } from '../wizard/save/useLocationModel';

/**
 * The place as it is when the form opens. The wizard keeps it as it was when the wizard opened, and a save since then
 * may have changed it.
 */
export function useNewestLocation(given: LocationModel): LocationModel {
  const stored = useLocationModel({ locationId: given.id, locationType: given.type }) ?? given;
  const [location] = useState(stored);
  return location;
}
