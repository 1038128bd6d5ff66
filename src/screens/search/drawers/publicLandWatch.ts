import { ANY_DRIVE_TIME } from '@/map/driveTime/driveTimeValue';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { SEARCH_FILTER_OPTION_KEYS } from '@/map/search/constants';

const { DISPERSED, DRIVE_TIME, FREE_CAMPING_LOCATIONS } = SEARCH_FILTER_OPTION_KEYS;

export interface PublicLandLayers {
  BLM: boolean;
  USFS: boolean;
}

interface Situation {
  isOffline: boolean;
  layers: PublicLandLayers;
  /** The layers at the last look; none at the first. */
  previous?: PublicLandLayers;
}

/**
 * What the free-camping form must change by itself: who switches public land on looks for dispersed camping, and
 * drive times need the network. Only real changes, since each of them brings the next look.
 */
export function getFormChanges(values: SearchFilters, { isOffline, layers, previous }: Situation) {
  const changes: SearchFilters = {};
  if (isOffline && values[DRIVE_TIME] !== ANY_DRIVE_TIME) changes[DRIVE_TIME] = ANY_DRIVE_TIME;
  const chosen = String(values[FREE_CAMPING_LOCATIONS] || '')
    .split(',')
    .filter(Boolean);
  const isSwitchedOn = previous && ((layers.BLM && !previous.BLM) || (layers.USFS && !previous.USFS));
  if (isSwitchedOn && !chosen.includes(DISPERSED))
    changes[FREE_CAMPING_LOCATIONS] = [...chosen, DISPERSED].join(',');
  return changes;
}
