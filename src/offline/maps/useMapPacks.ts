import { useEffect, useState } from 'react';
import { useGuardedCallback } from '@/components/hooks';
import { currentUserCanPerformBackgroundDownload } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import type { MapPack } from '../mapPacksSlice';
import { createPack, type NewMapPack, pausePack, resumePack } from './packDownloads';
import { pauseDueToConnectivity, resumePausedDueToConnectivity, syncMapPacks } from './packPasses';
import { setTileLimit } from './setTileLimit';

/** What screens do with downloaded map areas. */
export function useMapPacks() {
  const dispatch = useAppDispatch();
  const canDownload = useAppSelector(currentUserCanPerformBackgroundDownload);
  const [shouldResume, setShouldResume] = useState(false);
  useEffect(() => setShouldResume(canDownload), [canDownload]);

  return {
    shouldResume,
    setTileLimit,
    createPack: useGuardedCallback((mapPack: NewMapPack) => dispatch(createPack(mapPack)), [dispatch]),
    pause: useGuardedCallback(
      (mapPack: MapPack, status?: MapPack['status']) => dispatch(pausePack(mapPack, status)),
      [dispatch],
    ),
    resume: useGuardedCallback((mapPack: MapPack) => dispatch(resumePack(mapPack)), [dispatch]),
    pauseDueToConnectivity: () => dispatch(pauseDueToConnectivity()),
    resumePausedDueToConnectivity: () => dispatch(resumePausedDueToConnectivity()),
    syncMapPacks: () => dispatch(syncMapPacks()),
  };
}
