import { useMemo } from 'react';
import { makeSelectDetoursForCampground } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';

/** The places worth a detour from a campground, if there are any. */
export function useDetours(campgroundId: string) {
  const select = useMemo(() => makeSelectDetoursForCampground(campgroundId), [campgroundId]);
  return useAppSelector(select);
}

export type Detour = NonNullable<ReturnType<typeof useDetours>>[number];
