import { useEffect } from 'react';
import { useMountEffect } from '@/components/hooks';
import { useMapPacks } from './useMapPacks';

/** Lets the downloads of map areas follow the connection. Draws nothing. */
export function MapPackMonitor() {
  const { shouldResume, ...mapPacks } = useMapPacks();

  useMountEffect(() => {
    mapPacks.setTileLimit();
    mapPacks.syncMapPacks();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the connection counts
  useEffect(() => {
    if (shouldResume) mapPacks.resumePausedDueToConnectivity();
    else mapPacks.pauseDueToConnectivity();
  }, [shouldResume]);

  return null;
}
