import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import type { FormValues } from '@/components/form/types';
import { editLocationValidations } from '@/components/form/validation/ruleSets';
import { useSignedInCallback } from '@/screens/auth/gates/useSignedInCallback';
import { DetailsFormSections } from '../details/DetailsFormSections';
import { getShownValidations } from '../details/getShownValidations';
import { getLocationType } from '../details/locationType';
import type { LocationModel, LocationRecord } from '../LocationRecord';
import { ScrolledSaveOutcome } from '../wizard/save/ScrolledSaveOutcome';
import { useFormSubmit } from '../wizard/save/useFormSubmit';
import { useLocationModel } from '../wizard/save/useLocationModel';
import { EditStepForm } from './EditStepForm';
import { toFormValues } from './toFormValues';
import { useOpenSuccess } from './useOpenSuccess';

/**
 * The place as it is when the form opens. The wizard keeps it as it was when the wizard opened, and a save since then
 * may have changed it.
 */
function useNewestLocation(given: LocationModel): LocationModel {
  const stored = useLocationModel({ locationId: given.id, locationType: given.type }) ?? given;
  const [location] = useState(stored);
  return location;
}

/** Changes what is known of a place. */
export function EditForm({ location: given }: { location: LocationModel }) {
  const location = useNewestLocation(given);
  const [initialValues] = useState(() => toFormValues(location));
  const [locationType, setLocationType] = useState(() => getLocationType(location));
  const { submitFormAndUpdateValues, isLoading, keptSaves } = useFormSubmit();
  const openSuccess = useOpenSuccess();
  const scrollView = useRef<ScrollView>(null);

  const followType = ({ detailedCategory }: FormValues) => {
    if (detailedCategory)
      setLocationType(getLocationType({ ...location, detailedCategory: String(detailedCategory) }));
  };

  const save = async (changes: LocationRecord) => {
    try {
      if (await submitFormAndUpdateValues(changes)) openSuccess();
    } catch {
      // The request's record holds the reason, which the form shows.
    }
  };

  return (
    <EditStepForm
      title={`Edit ${location.name}`}
      description="Please provide as much information as possible. If you don’t know an answer, leave it blank."
      initialValues={initialValues}
      validations={getShownValidations(editLocationValidations, locationType)}
      onValuesChange={followType}
      onSubmit={useSignedInCallback(save)}
      disabled={isLoading}
      scrollViewRef={scrollView}
    >
      <DetailsFormSections edit location={location} />
      <ScrolledSaveOutcome place={location} keptSaves={keptSaves} scrollViewRef={scrollView} />
    </EditStepForm>
  );
}
