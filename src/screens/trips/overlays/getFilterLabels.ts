import type { Trip } from '@/store/models/resources';
import { objectValues } from '@/utils/objects';
import { sentenceCase } from '@/utils/strings';

/** What was asked of the stops. A filter may list several choices. */
export const getFilterLabels = (filterParams: Trip['filterParams'] | null | undefined) =>
  objectValues(filterParams ?? {})
    .join(',')
    .split(',')
    .map(sentenceCase)
    .filter(Boolean);
