import { useMemo } from 'react';
import { makeSelectDrivetimesForCampground } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { useAppliedSearch } from '../contexts/SearchMapContext';
import { SEARCH_FILTER_OPTION_KEYS } from '../search/constants';
import { selectDriveTime, selectSearchFilters } from '../search/searchConfigSelectors';
import type { DriveTime, FilterOption, IsochroneShape } from '../search/types';

export const useDriveTimeFilter = () => useAppliedSearch().searchFilters?.drive_time as string | undefined;

export function useDriveTimeState(): DriveTime & { locationRequested?: boolean } {
  const { driveTime } = useAppliedSearch();
  const permission = useAppSelector(selectDriveTime);
  return useMemo(() => ({ ...driveTime, ...permission }), [driveTime, permission]);
}

/** The outlines of the reachable area; nothing while those at hand belong to another drive time. */
export function useDriveTimeShapes(): IsochroneShape[] | undefined {
  const filter = useDriveTimeFilter();
  const { shapes, shapesFor } = useAppliedSearch().driveTime ?? {};
  return shapes && (!shapesFor || shapesFor === filter) ? shapes : undefined;
}

export const useDriveTimeFilterConfig = (): FilterOption[] | null | undefined =>
  useAppSelector(selectSearchFilters)?.find(({ id }) => id === SEARCH_FILTER_OPTION_KEYS.DRIVE_TIME)?.options;

export const useDriveTimesForCampground = (campgroundId: string | null | undefined) =>
  useAppSelector(useMemo(() => makeSelectDrivetimesForCampground(campgroundId), [campgroundId]));
