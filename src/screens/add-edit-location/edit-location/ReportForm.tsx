import pick from 'lodash/pick';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useGuardedCallback } from '@/components';
import { FormRequestError } from '@/components/form';
import type { FormValues } from '@/components/form/types';
import { editLocationValidations } from '@/components/form/validation/ruleSets';
import { useSignedInCallback } from '@/screens/auth/gates/useSignedInCallback';
import { useNotSentText } from '@/screens/review/report/useNotSentText';
import { locationAddEditMode } from '@/utils/campgrounds';
import type { LocationModel } from '../LocationRecord';
import { EditStepForm } from './EditStepForm';
import { FormSectionProblemSelection } from './FormSectionProblemSelection';
import { useOpenSuccess } from './useOpenSuccess';
import { type Report, useSendReport } from './useSendReport';

const validations = pick(editLocationValidations, 'additionalComments');

const hasNoProblem = ({ problem }: FormValues) => !problem;

/** Asks for the removal of a place. */
export function ReportForm({ location }: { location: LocationModel }) {
  const [initialValues] = useState(() => pick(location, 'id', 'type'));
  const { sendReport, isSending } = useSendReport(location);
  const openSuccess = useOpenSuccess();
  const notSentText = useNotSentText();
  const scrollView = useRef<ScrollView>(null);
  const save = useGuardedCallback(
    async (report: Report) => {
      if (await sendReport(report)) openSuccess();
    },
    [sendReport, openSuccess],
  );
  return (
    <EditStepForm
      title={`Report ${location.name}`}
      description="Flag the location listing to be removed from The Quarvel."
      initialValues={initialValues}
      validations={validations}
      onSubmit={useSignedInCallback(save)}
      disabled={isSending || hasNoProblem}
      scrollViewRef={scrollView}
    >
      <FormSectionProblemSelection isRequired locationType={locationAddEditMode(location)} />
      <FormRequestError
        formSubmitUrl="POST-flags"
        errorFormatter={notSentText}
        onLayout={({ nativeEvent }) => scrollView.current?.scrollTo({ y: nativeEvent.layout.y })}
      />
    </EditStepForm>
  );
}
