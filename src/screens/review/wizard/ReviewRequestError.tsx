import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { FormRequestError, RequestErrorBox } from '@/components/form/FormRequestError';
import { useAppSelector } from '@/store/react';
import { selectReviewState } from '../reviewUISelectors';
import { useWizard } from './ReviewWizardContext';

/** Why the server refused the review, or photos and videos of it. */
export function ReviewRequestError() {
  const { id } = useAppSelector(selectReviewState);
  const { mediaErrors } = useWizard();
  return (
    <>
      <FormRequestError
        formSubmitUrl={id ? `PATCH-reviews/${getCurrentId(id)}` : 'POST-reviews'}
        canCommitOffline
      />
      <RequestErrorBox errors={mediaErrors} />
    </>
  );
}
