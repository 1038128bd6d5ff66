import type { IconKey } from '@/components/icon';
import { sentenceCase } from '@/utils/strings';
import { camelCase, startCase } from '@/utils/words';

const captions: Record<string, string | undefined> = {
  'drive-in': 'Park next to your campsite',
  'walk-in': 'Park in a lot, walk to your campsite',
  'hike-in': 'Park in a lot, hike to your campsite',
  'boat-in': 'Take a boat to your campsite',
};

/** How a way to reach the sites is shown. */
export const describeAccess = (kind: string) => ({
  icon: camelCase(kind) as IconKey,
  name: startCase(kind),
  caption: captions[kind],
});

export const describeAccommodation = (type: string) => ({
  icon: camelCase(type) as IconKey,
  name: sentenceCase(type),
});
