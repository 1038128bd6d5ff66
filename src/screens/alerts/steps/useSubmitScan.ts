import { createScanOnce, getAvailabilityScanRecords, updateAvailabilityScanRecord } from '@/actions/alerts';
import { getUser } from '@/actions/fetch';
import { styles as textStyles } from '@/components/text';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { CONTACT_EMAIL } from '@/services/links';
import { openURL } from '@/services/urls';
import { useAppDispatch, useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { RecordLink } from '../quarvelAlertsSlice';
import { useQuarvelAlerts } from '../useQuarvelAlerts';
import { useSendSignedIn } from '../useSendSignedIn';
import { useCreateQuarvelAlertContext } from '../wizard/CreateQuarvelAlertContext';
import { useQuarvelAlertsWizardHelper } from '../wizard/useQuarvelAlertsWizardHelper';
import { useQuarvelAlertsWizardNavigation } from '../wizard/useQuarvelAlertsWizardNavigation';
import { getScanRequest } from './getScanRequest';

type ScanRequest = NonNullable<ReturnType<typeof getScanRequest>>;

const refusal = {
  title: 'Whoops, your Quarvel Alert has an error.',
  description: `Your email address and/or phone number is incorrect. Please contact ${CONTACT_EMAIL.replace('mailto:', '')}`,
};
const noAnswer = {
  title: 'Your Quarvel Alert isn’t confirmed yet.',
  description: 'Please try again in a moment. It won’t be created twice.',
};
const promptLook = {
  titleStyle: textStyles.title,
  leftButtonConfig: { label: 'Cancel' },
  rightButtonConfig: {
    label: 'Contact Support',
    primaryButton: true,
    action: () => void openURL(CONTACT_EMAIL),
  },
};

/** Sends the alert: a new one, or the changes of the one that is edited. One at a time, else each press made another. */
export function useSubmitScan() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { formValues, submission, setSubmission, unanswered } = useCreateQuarvelAlertContext();
  const { scanCreateMode, previousScan } = useQuarvelAlertsWizardHelper();
  const { next } = useQuarvelAlertsWizardNavigation();
  const { orvoPlan } = useQuarvelAlerts();
  const sendSignedIn = useSendSignedIn();
  const getUserId = () => selectCurrentUserId(store.getState());

  const save = async (scan: RecordLink, request: ScanRequest) => {
    const change = { id: scan.id, type: scan.type, ...request };
    return !((await dispatch(updateAvailabilityScanRecord(change))) instanceof Error);
  };
  const create = async (request: ScanRequest) => {
    const userId = getUserId();
    const result = await dispatch(createScanOnce(request, orvoPlan?.id ?? '', unanswered.current));
    unanswered.current = result.unanswered;
    // Whose session has ended is asked to sign in instead, and it is no news for anybody else.
    if (!result.isCreated && getUserId() === userId)
      dispatch(showPrompt({ ...promptLook, ...(result.isRefused ? refusal : noAnswer) }));
    return result.isCreated;
  };

  const submit = async () => {
    const request = getScanRequest(formValues);
    if (!request || submission !== 'open') return;
    setSubmission('running');
    const isAccepted = await sendSignedIn(async () =>
      scanCreateMode ? create(request) : Boolean(previousScan) && save(previousScan as RecordLink, request),
    );
    if (isAccepted) next();
    setSubmission(isAccepted ? 'accepted' : 'open');
    // After a failure too: the server may have the alert, and who leaves now has to see it.
    const userId = getUserId();
    const fetches = [dispatch(getAvailabilityScanRecords()), userId && dispatch(getUser(userId))];
    void Promise.allSettled(fetches);
  };
  return { submit, isSubmitting: submission === 'running' };
}
