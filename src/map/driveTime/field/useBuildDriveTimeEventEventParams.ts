import { useCallback } from 'react';
import { useAppSelector } from '@/store/react';
import { selectSearchCountIsLoading } from '@/store/ui/uiSelectors';
import { useDriveTimeState } from '../useDriveTimeState';

export interface DriveTimeEvent {
  pageName?: string;
  buttonName?: string;
  driveTimeLabel?: string;
  locationsCount?: number | null;
  filtersApplied?: unknown;
  /** Reports the name of the start point as what was clicked. */
  clickLabel?: boolean;
}

export function useBuildDriveTimeEventEventParams() {
  const { originName, originID, originType } = useDriveTimeState();
  const isCounting = useAppSelector(selectSearchCountIsLoading);
  const buildDriveTimeEventParams = useCallback(
    (event: DriveTimeEvent) => ({
      pageName: event.pageName,
      buttonName: event.buttonName,
      startPoint: originName,
      startPointId: originID,
      startPointType: originType,
      sliderSelection: event.driveTimeLabel,
      locationsCount: isCounting ? null : event.locationsCount,
      filtersApplied: event.filtersApplied,
      ...(event.clickLabel && { clickLabel: originName }),
    }),
    [originName, originID, originType, isCounting],
  );
  return { buildDriveTimeEventParams };
}
