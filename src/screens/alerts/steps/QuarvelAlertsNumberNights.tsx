import { useCallback, useState } from 'react';
import { Form, FormRadioButtonGroup } from '@/components/form';
import type { FormActions } from '@/components/form/types';
import { quarvelAlertsSelectNightsView } from '@/services/analytics/eventNames';
import { useCreateQuarvelAlertContext } from '../wizard/CreateQuarvelAlertContext';
import { QuarvelAlertsFooter } from '../wizard/QuarvelAlertsFooter';
import { QuarvelAlertsHeader } from '../wizard/QuarvelAlertsHeader';
import { StepBody } from '../wizard/StepBody';
import type { StepProps } from '../wizard/steps';
import { useQuarvelAlertsWizardHelper } from '../wizard/useQuarvelAlertsWizardHelper';
import { useStepView } from '../wizard/useStepView';
import { getInitialNights } from './getInitialNights';

const nightChoices = ['1', '2', '3', '4', '5', '6', '7', '8'].map((value) => ({
  value,
  label: `${value} or more`,
}));

export function QuarvelAlertsNumberNights(props: StepProps) {
  const { updateForm } = useCreateQuarvelAlertContext();
  const { editScanMode, previousScan, prefilledValues } = useQuarvelAlertsWizardHelper();
  useStepView(quarvelAlertsSelectNightsView);

  const [initialValues] = useState(() => ({
    numberOfNights: getInitialNights(editScanMode ? previousScan : undefined, prefilledValues?.selectedDates),
  }));
  const [minimumNights, setMinimumNights] = useState('');
  const watch = useCallback(
    (_: FormActions['setValue'], values: { numberOfNights?: string }) =>
      setMinimumNights(values.numberOfNights ?? ''),
    [],
  );
  return (
    <>
      <QuarvelAlertsHeader {...props} headerText="Set Number of Nights" />
      <Form initialValues={initialValues} watchValues={watch} disableHeader>
        <StepBody>
          <FormRadioButtonGroup.SpaceBetween id="numberOfNights" options={nightChoices} />
        </StepBody>
      </Form>
      <QuarvelAlertsFooter
        backButton
        isValid={Boolean(minimumNights)}
        onPress={() => updateForm({ minimumNights })}
      />
    </>
  );
}
