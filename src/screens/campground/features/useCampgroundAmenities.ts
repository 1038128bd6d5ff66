import { useMemo } from 'react';
import { selectCampgroundInfoConfig } from '@/map/filterPanels/panelSelectors';
import { useAppSelector } from '@/store/react';
import { getCampgroundAmenities } from './campgroundAmenities';

export function useCampgroundAmenities(groupNames: string[], location?: object) {
  const groups = useAppSelector(selectCampgroundInfoConfig);
  return useMemo(
    () => getCampgroundAmenities(groupNames, groups, location as Record<string, unknown>),
    [groupNames, groups, location],
  );
}
