import { useMemo } from 'react';
import type { MediaItem } from '@/store/models/resources';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { useCachedDataService } from './media/useCachedDataService';

/** Without a connection only what the device can show; nothing then waits for the network. */
export function useFilteredByAvailable<Item extends Pick<MediaItem, 'mediaUrl'>>(items: Item[]): Item[] {
  const isOfflineMode = useAppSelector(selectIsOfflineMode);
  const { filterToAvailable } = useCachedDataService();
  return useMemo(
    () => (isOfflineMode ? filterToAvailable(items) : items),
    [isOfflineMode, items, filterToAvailable],
  );
}
