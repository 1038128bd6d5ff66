import { useCallback, useEffect } from 'react';
import { renewSession } from '@/actions/session/renewSession';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { FormRequestError, RequestErrorBox } from '@/components/form/FormRequestError';
import { useAppDispatch, useAppSelector } from '@/store/react';
import type { RequestError } from '@/store/requests/types';
import { isClientId } from '@/utils/clientIds';
import { selectReviewState } from '../reviewUISelectors';
import { useWizard } from './ReviewWizardContext';

function getRequest(id: string) {
  const currentId = getCurrentId(id);
  return `${isClientId(currentId) ? 'POST' : 'PATCH'}-reviews/${currentId}`;
}

/** Why the server refused the review, or photos and videos of it. */
export function ReviewRequestError() {
  const dispatch = useAppDispatch();
  const { id } = useAppSelector(selectReviewState);
  const { draft, mediaErrors } = useWizard();
  // At the end of a session the sign-in takes the wizard's place, which then goes on with its draft.
  const checkSession = useCallback(
    (errors: RequestError[]) => {
      if (errors.some(({ status }) => status === 401)) dispatch(renewSession(false));
    },
    [dispatch],
  );
  useEffect(() => checkSession(mediaErrors), [checkSession, mediaErrors]);
  return (
    <>
      <FormRequestError
        formSubmitUrl={getRequest(id ?? draft.clientId)}
        canCommitOffline
        getErrors={checkSession}
      />
      <RequestErrorBox errors={mediaErrors} />
    </>
  );
}
