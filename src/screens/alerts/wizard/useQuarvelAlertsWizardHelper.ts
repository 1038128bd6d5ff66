import { useEffect, useMemo } from 'react';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useQuarvelAlerts } from '../useQuarvelAlerts';
import { useCreateQuarvelAlertContext } from './CreateQuarvelAlertContext';
import { getPrefill } from './getPrefill';
import { quarvelAlertStepNames } from './steps';

const isPresent = (value: unknown) => value !== undefined && value !== null;

/** What a step has to know about how the wizard was opened. */
export function useQuarvelAlertsWizardHelper() {
  const params = useRouteParams<'QuarvelAlertsWizard'>();
  const { stepIndex, editScanId, copyScanId, prefilledCampground, prefilledValues } = params;
  const { editEnabledSteps, updateForm } = useCreateQuarvelAlertContext();
  const alerts = useQuarvelAlerts();
  const prefill = useMemo(
    () => getPrefill({ editScanId, copyScanId, prefilledCampground }, alerts),
    [editScanId, copyScanId, prefilledCampground, alerts],
  );

  useEffect(() => {
    if (prefilledValues) updateForm(prefilledValues);
  }, [prefilledValues, updateForm]);

  return {
    ...prefill,
    /** Whether the step starts from what there is already. Even an empty id of an alert says so. */
    editScanMode:
      stepIndex !== undefined &&
      [editScanId, copyScanId, prefilledCampground].some(isPresent) &&
      editEnabledSteps.includes(quarvelAlertStepNames[stepIndex]),
    editScanId,
    copyScanId,
    scanCreateMode: !editScanId,
    prefilledValues,
  };
}
