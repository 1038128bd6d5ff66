import { useMemo } from 'react';
import { getCachedMedia } from '@/components/image';
import type { MediaItem } from '@/store/models/resources';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { isUpload } from './isUpload';

/** Without a connection only what the device can show; nothing then waits for the network. */
export function useFilteredByAvailable<Item extends Pick<MediaItem, 'mediaUrl'>>(items: Item[]): Item[] {
  const isOfflineMode = useAppSelector(selectIsOfflineMode);
  return useMemo(
    () =>
      isOfflineMode
        ? items.filter(({ mediaUrl }) => mediaUrl && (isUpload(mediaUrl) || getCachedMedia(mediaUrl)))
        : items,
    [isOfflineMode, items],
  );
}
