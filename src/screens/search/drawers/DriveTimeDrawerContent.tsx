import { Button, View } from '@/components';
import { BottomSheetForm } from '@/components/form/BottomSheetForm';
import { FormGroup } from '@/components/form/FormGroup';
import type { LayoutHandler } from '@/components/form/types';
import { isShownTo, useCurrentAudienceType } from '@/components/form/useShowContentToAudience';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { driveTimeField } from '@/map/driveTime/field/driveTimeField';
import { extractFilterKeys, extractValue } from '@/map/filterPanels/filterValues';
import { selectDriveTimeFiltersPanelConfig } from '@/map/filterPanels/panelSelectors';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { useAppSelector } from '@/store/react';
import { SearchFiltersFooter } from '../filters/SearchFiltersFooter';
import { useOnFieldValueChanged } from './useOnFieldValueChanged';
import { useSubmitDriveTime } from './useSubmitDriveTime';

const FORM_ID = 'drive_time_drawer';

export interface DrawerProps {
  /** As the bottom sheet gave them to its content. */
  contentHeight: number;
  onContentLayout: LayoutHandler;
  dismiss(): void;
}

/** Chooses how far the user would drive, and from where. */
export function DriveTimeDrawerContent({ dismiss, ...layout }: DrawerProps) {
  const panel = useAppSelector(selectDriveTimeFiltersPanelConfig);
  const audience = useCurrentAudienceType();
  const { searchFilters } = useAppliedSearch();
  const reportChange = useOnFieldValueChanged(panel);
  const submit = useSubmitDriveTime(dismiss);
  const group = panel?.children?.find((child) => isShownTo(audience, child.audienceFiltering));
  if (!group) return null;
  return (
    <>
      <BottomSheetForm
        {...layout}
        id={FORM_ID}
        fieldTypes={driveTimeField}
        initialValues={extractValue(group, searchFilters) as SearchFilters}
        onValuesChange={reportChange}
        onSubmit={submit}
        paddingBottom="none"
        BottomAction={<SearchFiltersFooter filtersToClear={extractFilterKeys(group)} formId={FORM_ID} />}
      >
        <View.Column marginTop="mediumLarge">
          <FormGroup field={group} depth={1} formId={FORM_ID} />
        </View.Column>
      </BottomSheetForm>
      <Button.Close id="drive_time_drawer_close_x" onPress={dismiss} />
    </>
  );
}
