import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { extractDriveTimeLabel } from '@/map/driveTime/driveTimeValue';
import { useBuildDriveTimeEventEventParams } from '@/map/driveTime/field/useBuildDriveTimeEventEventParams';
import { useDriveTimeFilterConfig } from '@/map/driveTime/useDriveTimeState';
import { useHandleSearchNavBarLocation } from '@/map/driveTime/useSetDriveTimeLocation';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { selectSearchCount } from '@/map/search/searchConfigSelectors';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { driveTimeSelection } from '@/services/analytics/eventNames';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { getSubmittedFilters } from '../filters/filterChanges';

/** Applies the drive time, names the search after its start point and closes the drawer. */
export function useSubmitDriveTime(dismiss: () => void) {
  const dispatch = useAppDispatch();
  const { searchFilters } = useAppliedSearch();
  const options = useDriveTimeFilterConfig();
  const locationsCount = useAppSelector(selectSearchCount);
  const { buildDriveTimeEventParams } = useBuildDriveTimeEventEventParams();
  const nameSearch = useHandleSearchNavBarLocation();

  return (values: SearchFilters) => {
    const submitted = getSubmittedFilters(values);
    const driveTime = values.drive_time as string | undefined;
    dispatch(updateAppliedSearch({ searchFilters: submitted }));
    if (driveTime) {
      const params = buildDriveTimeEventParams({
        pageName: 'Drive Time Drawer',
        buttonName: 'See Locations',
        locationsCount,
        driveTimeLabel: extractDriveTimeLabel(driveTime, options),
        filtersApplied: JSON.stringify({ ...searchFilters, ...submitted }),
      });
      AnalyticsService.event(driveTimeSelection, params);
      nameSearch(driveTime);
    }
    dismiss();
  };
}
