import { startCase } from '@/utils/words';
import type { TripStop } from '../types';

/** Where a stop lies, such as "Crater Lake, OR". */
export function getStopPlace({ waypointType, meta }: Pick<TripStop, 'waypointType' | 'meta'>) {
  const subject = meta?.subject as { city?: string; region?: string; regionName?: string } | undefined;
  if (waypointType === 'place' || !subject) return undefined;
  const { city, region, regionName } = subject;
  if (city) return `${startCase(city.toLowerCase())}, ${region ?? ''}`;
  return regionName ?? region;
}
