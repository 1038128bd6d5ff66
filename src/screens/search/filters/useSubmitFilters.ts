/*
 * Returns the form's submit handler. It first writes the submitted filters to the displayed map's
 * applied search, then reports a drive time choice and hands it to the location handler, and
 * finally goes back. The filters pass through getSubmittedFilters, so a bbox is dropped when a
 * drive time is set.
 */
import { useCallback } from 'react';
import { useAppliedSearch, useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import { ANY_DRIVE_TIME, extractDriveTimeLabel } from '@/map/driveTime/driveTimeValue';
import { useBuildDriveTimeEventEventParams } from '@/map/driveTime/field/useBuildDriveTimeEventEventParams';
import { useDriveTimeFilterConfig } from '@/map/driveTime/useDriveTimeState';
import { useHandleSearchNavBarLocation } from '@/map/driveTime/useSetDriveTimeLocation';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { selectSearchCount } from '@/map/search/searchConfigSelectors';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { driveTimeSelection } from '@/services/analytics/eventNames';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { getSubmittedFilters } from './filterChanges';

/** Applies the filters to the map that the screen was opened for, and closes the screen. */
export function useSubmitFilters() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const mapKey = useDisplayedMapKey();
  // Read while rendering, so inside the callback it is still the drive time from before the
  // dispatch, which the comparison below depends on.
  const appliedDriveTime = useAppliedSearch().searchFilters?.drive_time;
  const driveTimeOptions = useDriveTimeFilterConfig();
  const locationsCount = useAppSelector(selectSearchCount);
  const { buildDriveTimeEventParams } = useBuildDriveTimeEventEventParams();
  const nameSearch = useHandleSearchNavBarLocation();

  return useCallback(
    (values: SearchFilters) => {
      const driveTime = values.drive_time as string | undefined;
      dispatch(updateAppliedSearch({ searchFilters: getSubmittedFilters(values) }, mapKey));
      // Skipped when the form has no drive time, or when it was "any" and stays "any". Going from
      // a real drive time to "any" does count as a choice, and so does submitting an unchanged
      // real one.
      if (driveTime && (driveTime !== ANY_DRIVE_TIME || appliedDriveTime !== ANY_DRIVE_TIME)) {
        const params = buildDriveTimeEventParams({
          pageName: 'Search Filter',
          buttonName: 'See Locations',
          locationsCount,
          driveTimeLabel: extractDriveTimeLabel(driveTime, driveTimeOptions),
        });
        AnalyticsService.event(driveTimeSelection, params);
        nameSearch(driveTime);
      }
      // Comes last, after the search has been dispatched, so the screen returned to can already
      // draw from the new filters.
      navigation.goBack();
    },
    [
      dispatch,
      navigation,
      mapKey,
      appliedDriveTime,
      driveTimeOptions,
      locationsCount,
      buildDriveTimeEventParams,
      nameSearch,
    ],
  );
}
