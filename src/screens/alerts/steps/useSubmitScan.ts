import {
  createAvailabilityScanRecord,
  getAvailabilityScanRecords,
  updateAvailabilityScanRecord,
} from '@/actions/alerts';
import { getUser } from '@/actions/fetch';
import { styles as textStyles } from '@/components/text';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { CONTACT_EMAIL } from '@/services/links';
import { openURL } from '@/services/urls';
import { useAppDispatch, useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { useQuarvelAlerts } from '../useQuarvelAlerts';
import { useCreateQuarvelAlertContext } from '../wizard/CreateQuarvelAlertContext';
import { useQuarvelAlertsWizardHelper } from '../wizard/useQuarvelAlertsWizardHelper';
import { useQuarvelAlertsWizardNavigation } from '../wizard/useQuarvelAlertsWizardNavigation';
import { getScanRequest } from './getScanRequest';

const refusalPrompt = {
  title: 'Whoops, your Quarvel Alert has an error.',
  titleStyle: textStyles.title,
  description: `Your email address and/or phone number is incorrect. Please contact ${CONTACT_EMAIL.replace('mailto:', '')}`,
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
  const { formValues, submission, setSubmission } = useCreateQuarvelAlertContext();
  const { scanCreateMode, editScanId, previousScan } = useQuarvelAlertsWizardHelper();
  const { next } = useQuarvelAlertsWizardNavigation();
  const { orvoPlan } = useQuarvelAlerts();

  const create = async ({ attributes, relationships }: NonNullable<ReturnType<typeof getScanRequest>>) => {
    const quarvelAlertPlan = { data: { id: orvoPlan?.id ?? '', type: 'quarvel-alert-plans' } };
    try {
      await dispatch(createAvailabilityScanRecord(attributes, { quarvelAlertPlan, ...relationships }));
      return true;
    } catch {
      dispatch(showPrompt(refusalPrompt));
      return false;
    }
  };
  const save = async (request: NonNullable<ReturnType<typeof getScanRequest>>) => {
    if (!editScanId || !previousScan) return false;
    const change = { id: editScanId, type: previousScan.type, ...request };
    return !((await dispatch(updateAvailabilityScanRecord(change))) instanceof Error);
  };

  const submit = async () => {
    const request = getScanRequest(formValues);
    if (!request || submission !== 'open') return;
    setSubmission('running');
    const isAccepted = await (scanCreateMode ? create(request) : save(request));
    if (!isAccepted) return setSubmission('open');

    next();
    setSubmission('accepted');
    const userId = selectCurrentUserId(store.getState());
    const fetches = [dispatch(getAvailabilityScanRecords()), userId && dispatch(getUser(userId))];
    void Promise.allSettled(fetches);
  };
  return { submit, isSubmitting: submission === 'running' };
}
