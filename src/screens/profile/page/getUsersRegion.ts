import type { User } from '@/store/models/resources';
import { stateIdsByName } from '@/utils/usStates';

/** Where a user lives: "Bend, OR". Of a state its postal code says enough. */
export function getUsersRegion({ region, regionName, city }: Partial<User>): string {
  const isStateOfRegion = Boolean(region) && stateIdsByName[regionName ?? ''] === region;
  return [city || (!isStateOfRegion && regionName), region].filter(Boolean).join(', ');
}
