import { useState } from 'react';
import { Image, Text, View } from '@/components';
import {
  addLocationUnsavedChangesWarning,
  editLocationUnsavedChangesWarning,
} from '@/services/analytics/eventNames';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { AddEditWizardFooter } from '../AddEditWizardFooter';
import { useFocus } from '../FocusedScreenContext';
import { StepBody } from '../StepBody';
import { useLocationModel } from '../save/useLocationModel';
import { useAddEditWizardNavigation } from '../useAddEditWizardNavigation';
import { useStepView } from '../useStepView';

/** Asks before the wizard closes and drops what was entered. */
export function UnsavedChanges() {
  const { exit } = useAddEditWizardNavigation();
  const { isEditMode, editMode, location, formValues } = useAddEditWizardContext();
  const isWaiting = useLocationModel({
    locationId: formValues.id,
    locationType: formValues.type,
  })?.pendingSave;
  const [footerHeight, setFooterHeight] = useState(0);
  useFocus('UnsavedChanges');
  useStepView(
    isEditMode ? editLocationUnsavedChangesWarning : addLocationUnsavedChangesWarning,
    isEditMode ? { locationType: location?.type, editType: editMode } : undefined,
  );
  return (
    <View.Column flex>
      <StepBody footerHeight={footerHeight}>
        <View.Column alignItems="center" paddingTop="large">
          <Image uri="unsaved_location" width={200} height={200} scaleVertically resizeMode="contain" />
          <Text.SubHeader accessibilityRole="header" marginTop="medium">
            Are you sure?
          </Text.SubHeader>
          <Text.Body textAlign="center" marginTop="base">
            {isWaiting
              ? 'What you saved is kept on your phone and will be sent. Later changes are lost if you leave.'
              : 'You have unsaved changes. Are you sure you want to leave?'}
          </Text.Body>
        </View.Column>
      </StepBody>
      <AddEditWizardFooter backButton buttonText="Exit" onPress={exit} getFooterHeight={setFooterHeight} />
    </View.Column>
  );
}
