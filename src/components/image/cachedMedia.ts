import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';

type Lookup = (url: string) => string | undefined;

let findCachedMedia: Lookup = () => undefined;

/** The offline image cache hands its lookup in when it starts. */
export function registerCachedMediaLookup(lookup: Lookup) {
  findCachedMedia = lookup;
}

/** The local copy of a remote picture while the device is offline. */
export function useCachedMedia(url: string | undefined): string | undefined {
  const isOffline = useAppSelector(selectIsOffline);
  return isOffline && url ? findCachedMedia(url) : undefined;
}
