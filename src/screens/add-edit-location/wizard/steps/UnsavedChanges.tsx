/*
 * Stands between the user and the loss of entered data when the wizard is about to close. Exit
 * closes it for good, and the footer's back button returns to the form. The warning text depends
 * on whether something has been saved already, and the analytics event on whether a place is being
 * edited or added.
 */
import { useState } from 'react';
import { Text, View } from '@/components';
import {
  addLocationUnsavedChangesWarning,
  editLocationUnsavedChangesWarning,
} from '@/services/analytics/eventNames';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { AddEditWizardFooter } from '../AddEditWizardFooter';
import { useFocus } from '../FocusedScreenContext';
import { StepBody } from '../StepBody';
import { StepPicture } from '../StepPicture';
import { useAddEditWizardNavigation } from '../useAddEditWizardNavigation';
import { useStepView } from '../useStepView';

/** Asks before the wizard closes and drops what was entered. */
export function UnsavedChanges() {
  const { exit } = useAddEditWizardNavigation();
  // In formValues, either id or savedAs shows that a save has been made or begun. The text then
  // says that only later changes are lost; without both, everything entered is at stake.
  const { isEditMode, editMode, location, formValues } = useAddEditWizardContext();
  const [footerHeight, setFooterHeight] = useState(0);
  useFocus('UnsavedChanges');
  // Only an edit sends the place's type and the edit mode along; an addition sends the event with
  // no details.
  useStepView(
    isEditMode ? editLocationUnsavedChangesWarning : addLocationUnsavedChangesWarning,
    isEditMode ? { locationType: location?.type, editType: editMode } : undefined,
  );
  return (
    <View.Column flex>
      <StepBody footerHeight={footerHeight}>
        <View.Column alignItems="center" paddingTop="large">
          <StepPicture uri="unsaved_location" width={200} height={200} scaleVertically />
          <Text.SubHeader accessibilityRole="header" marginTop="medium">
            Are you sure?
          </Text.SubHeader>
          <Text.Body textAlign="center" marginTop="base">
            {formValues.id || formValues.savedAs
              ? 'What you saved is kept. Later changes are lost if you leave.'
              : 'You have unsaved changes. Are you sure you want to leave?'}
          </Text.Body>
        </View.Column>
      </StepBody>
      <AddEditWizardFooter backButton buttonText="Exit" onPress={exit} getFooterHeight={setFooterHeight} />
    </View.Column>
  );
}
