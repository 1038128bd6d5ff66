import { isDictionary } from '@/utils/guards';

/** Whether a place has photos or videos. Counts among the attributes decide when there are any. */
export function hasMedia(record: unknown): boolean {
  if (!isDictionary(record)) return false;
  const holder = [record.attributes, record].find(
    (counts) => isDictionary(counts) && ('photosCount' in counts || 'videosCount' in counts),
  ) as { photosCount?: unknown; videosCount?: unknown } | undefined;
  return Boolean(holder?.photosCount || holder?.videosCount);
}

export const useHasMedia = () => hasMedia;
