import pluralize from 'pluralize';
import { useContext } from 'react';
import { BottomAction } from '@/components/form/BottomAction';
import { FormContext } from '@/components/form/FormContext';
import type { LayoutHandler } from '@/components/form/types';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { hasDriveTime } from '@/map/driveTime/driveTimeValue';
import { useSetDriveTimeLocation } from '@/map/driveTime/useSetDriveTimeLocation';
import { selectFilterPanelConfig } from '@/map/filterPanels/panelSelectors';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { useAppSelector } from '@/store/react';
import { getClearedValues } from './filterChanges';
import { useLiveCount } from './useLiveCount';

export interface SearchFiltersFooterProps {
  onLayout?: LayoutHandler;
  /** The form id of a drawer. */
  formId?: string;
  /** What "Clear" removes; everything when absent. */
  filtersToClear?: string[];
  beforeClear?(): unknown;
  /** Values that the form is still to take over. */
  prefilledFields?: SearchFilters;
}

/** Ends every filter form: clears it, or leads to as many results as it says. */
export function SearchFiltersFooter({
  onLayout,
  formId,
  filtersToClear,
  beforeClear,
  prefilledFields,
}: SearchFiltersFooterProps) {
  const { values = {}, setValues, onSubmit } = useContext(FormContext);
  const panel = useAppSelector(selectFilterPanelConfig);
  const { searchFilters: applied } = useAppliedSearch();
  const { hasDriveTimeLocation, setDriveTimeLocation } = useSetDriveTimeLocation();
  const { count, isLoading } = useLiveCount(prefilledFields);

  const isDriveTimeForm = Boolean(formId?.includes('drive_time'));
  const needsStartPoint = isDriveTimeForm && !hasDriveTimeLocation;
  const canClear = !isDriveTimeForm || hasDriveTime(values.drive_time);

  const clear = () => {
    beforeClear?.();
    setValues?.(
      filtersToClear
        ? Object.fromEntries(filtersToClear.map((key) => [key, null]))
        : getClearedValues(panel, values, applied),
    );
  };

  return (
    <BottomAction
      screenID="filters"
      backgroundColor="$colors-baseWhite"
      onLayout={onLayout}
      leftText="Clear"
      leftAction={canClear ? clear : undefined}
      rightText={needsStartPoint ? 'Enter Location' : `View ${pluralize('Result', count, true)}`}
      rightAction={() => (needsStartPoint ? setDriveTimeLocation() : onSubmit?.())}
      rightLoading={isLoading}
    />
  );
}
