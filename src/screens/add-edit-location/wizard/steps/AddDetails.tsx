/*
 * Shows the last form of the wizard, saves the place and leads on to what follows. The start
 * values come from the stored record if this place was saved before, cut down to the shared fields
 * if its kind has changed since. A successful save is first held in state and acted on only while
 * the screen has focus. Then a campground goes on to its review and another kind to the Success
 * step.
 */
import { useFocusEffect } from '@react-navigation/native';
import pick from 'lodash/pick';
import { useCallback, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useLatestCallback, View, type ViewRef } from '@/components';
import { Form, FormContainer } from '@/components/form';
import { addLocationValidations } from '@/components/form/validation/ruleSets';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useSignedInCallback } from '@/screens/auth/gates/useSignedInCallback';
import { useNavToEditReview } from '@/screens/review/useNavToEditReview';
import { locationAddDetailsView } from '@/services/analytics/eventNames';
import { DetailsFormSections } from '../../details/DetailsFormSections';
import { getSharedFields } from '../../details/getSharedFields';
import { getLocationType } from '../../details/locationType';
import { toFormValues } from '../../edit-location/toFormValues';
import type { LocationModel, LocationRecord } from '../../LocationRecord';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { AddEditWizardFooter } from '../AddEditWizardFooter';
import { useFocus } from '../FocusedScreenContext';
import { Header } from '../Header';
import { ScrolledSaveOutcome } from '../save/ScrolledSaveOutcome';
import { useFormSubmit } from '../save/useFormSubmit';
import { useLocationModel } from '../save/useLocationModel';
import { useStepView } from '../useStepView';

/** The details of a new place, which is saved here. */
export function AddDetails() {
  const { mode = 'public' } = useRouteParams<'AddDetails'>();
  const { navigate } = useSafeNavigation();
  const { navToAddReview } = useNavToEditReview();
  const { formValues } = useAddEditWizardContext();
  const { submitFormAndUpdateValues, isLoading, keptSaves } = useFormSubmit();
  // A save may still be under way, begun before the user went back.
  const { id, type } = formValues.savedAs ?? { ...formValues, id: formValues.id ?? formValues.clientId };
  // The savedAs pair goes first, because it names the id and type under which the record was
  // stored, while formValues may already hold a newly chosen type. Without it the place's own id
  // is used, then the client's.
  const kept = useLocationModel({ locationId: id, locationType: type });
  // Worked out once, when the screen mounts, so a later change in the store can't overwrite what
  // the user is typing.
  const [initialValues] = useState(() => {
    // Nothing stored means a first visit, which starts with this one answer filled in.
    if (!kept) return { hasLocationFeatures: 'No' };
    const values = toFormValues(kept);
    // A dump station stored with an email and a price, now turned into a water station, keeps the
    // email and loses the price, as only the fields shared with the new kind are picked.
    return type === formValues.type ? values : pick(values, getSharedFields(getLocationType(formValues)));
  });
  const [saved, setSaved] = useState<LocationModel>();
  // Reported by the footer and used as bottom padding, so that the last fields can be scrolled
  // clear of it.
  const [footerHeight, setFooterHeight] = useState(0);
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<ViewRef>(null);
  useFocus('AddDetails');
  useStepView(locationAddDetailsView);

  // On failure saved stays undefined, so the user remains on the form with the values entered.
  const save = async (submission: LocationRecord) => {
    try {
      setSaved(await submitFormAndUpdateValues(submission));
    } catch {
      // The request's record holds the reason, which the form shows.
    }
  };

  // Clears saved before it navigates; otherwise coming back to this screen would focus it again
  // and send the user straight on once more. The local saved still holds the record for the lines
  // below.
  const goOn = useLatestCallback(() => {
    if (!saved) return;
    setSaved(undefined);
    // The review needs the id from the answer, while the Success step reads its place from the
    // wizard's context.
    if (saved.type === 'campgrounds')
      navToAddReview({ campgroundId: saved.id, locationCategory: mode, referralScreen: 'AddDetails' });
    else navigate('AddEditLocation', { screen: 'Success', params: { mode } });
  });
  // The answer may come while the question about leaving is in front.
  useFocusEffect(useCallback(() => void (saved && goOn()), [saved, goOn]));

  return (
    <Form
      disableHeader
      initialValues={initialValues}
      validations={addLocationValidations}
      onSubmit={useSignedInCallback(save)}
      scrollViewRef={scrollView}
      containerViewRef={content}
    >
      <FormContainer scrollViewRef={scrollView} contentContainerStyle={{ paddingBottom: footerHeight }}>
        <View setRef={content}>
          <Header
            title={`Add Details for ${formValues.name}`}
            description="Please provide as much information as possible. If you don’t know an answer, leave it blank."
          />
          <DetailsFormSections />
          <ScrolledSaveOutcome place={formValues} keptSaves={keptSaves} scrollViewRef={scrollView} />
        </View>
      </FormContainer>
      <AddEditWizardFooter
        backButton
        isForm
        buttonText="Save"
        isValid={!isLoading}
        getFooterHeight={setFooterHeight}
      />
    </Form>
  );
}
