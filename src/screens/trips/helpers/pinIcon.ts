import { camelCase } from '@/utils/words';
import type { PinKind } from '../constants';

/** The kind of pin that stands for a stop on the map and in lists. */
export function pinIcon(
  waypointType: string | null | undefined,
  isRoundTrip?: boolean | null,
  isLastStop?: boolean,
): PinKind {
  if (camelCase(waypointType ?? '') === 'fuelStation') return 'pinGas';
  return isLastStop && !isRoundTrip ? 'pinDestination' : 'pinNumber';
}
