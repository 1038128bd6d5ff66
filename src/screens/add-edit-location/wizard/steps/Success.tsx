/*
 * Closes the wizard with a thank-you, worded for a new place, an edit or a report. The route
 * params choose the wording, and the name comes from the stored record or from the place the
 * wizard was opened with. Leaving closes the wizard, and after an addition it also opens the new
 * listing if its record is stored.
 */
import { useState } from 'react';
import { Text, useDisableAndroidBack, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useViewCampground } from '@/screens/campground/useViewCampground';
import { editLocationComplete, locationAddComplete } from '@/services/analytics/eventNames';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { AddEditWizardFooter } from '../AddEditWizardFooter';
import { useFocus } from '../FocusedScreenContext';
import { StepBody } from '../StepBody';
import { StepPicture } from '../StepPicture';
import { useLocationModel } from '../save/useLocationModel';
import { useAddEditWizardNavigation } from '../useAddEditWizardNavigation';
import { useStepView } from '../useStepView';

/** Thanks for a new station, an edit or a report. */
export function Success() {
  const { edit = false, editMode } = useRouteParams<'Success'>();
  const { exit } = useAddEditWizardNavigation();
  const viewCampground = useViewCampground();
  // Two edit modes meet here: the one from the route drives the texts and picture, the one from
  // the context goes to analytics.
  const { formValues, location, editMode: chosenEditMode } = useAddEditWizardContext();
  // Found through the id and type in the form values, so its name is the one now stored.
  const saved = useLocationModel({ locationId: formValues.id, locationType: formValues.type });
  const [footerHeight, setFooterHeight] = useState(0);
  useFocus('Success');
  useStepView(
    edit ? editLocationComplete : locationAddComplete,
    edit ? { locationType: location?.type, editType: chosenEditMode } : undefined,
  );
  // The place has been sent by now, so Android's back button must not lead into the form again.
  useDisableAndroidBack();

  const isEdited = editMode === 'edit';
  // An edit names the saved record, which may have a new name; a report changes nothing, so it
  // names the original location. With edit true and editMode 'flag' the text begins with "Thank
  // you for reporting". A missing record leaves the name empty.
  const thanks = edit
    ? `Thank you for ${isEdited ? 'editing' : 'reporting'} ${(isEdited ? saved : location)?.name ?? ''}! The Quarvel team will verify this information before updating.`
    : `Thank you for adding ${saved?.name ?? ''}!`;

  // Without a saved record there is no page to open, and the button just closes the wizard.
  const leave = () => {
    // The wizard closes beneath the page, which no late step back can then close.
    if (!edit && saved) viewCampground(saved, false, 'navigate');
    exit();
  };
  return (
    <View.Column flex>
      <StepBody footerHeight={footerHeight}>
        <View.Column alignItems="center" paddingTop="medium">
          <StepPicture uri={isEdited ? 'amenity_success' : 'report_confirmation'} width={300} height={300} />
          <Text.SubHeader accessibilityRole="header" marginVertical="medium">
            {edit ? 'Thank you for your insights!' : 'Success'}
          </Text.SubHeader>
          <Text.Body textAlign="center">{thanks}</Text.Body>
          {!edit && (
            <Text.Body textAlign="center" marginTop="medium">
              Please allow up to 48 hours before this location will be visible in search.
            </Text.Body>
          )}
        </View.Column>
      </StepBody>
      <AddEditWizardFooter
        buttonText={edit ? 'Done' : 'Go to Location Listing'}
        onPress={leave}
        getFooterHeight={setFooterHeight}
      />
    </View.Column>
  );
}
