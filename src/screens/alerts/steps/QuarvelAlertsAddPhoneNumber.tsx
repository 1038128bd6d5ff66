import { useState } from 'react';
import { Text, View } from '@/components';
import { MaskedInput, phoneMask } from '@/components/form/fields/MaskedInput';
import { phoneFormatRegex } from '@/components/form/validation/patterns';
import { quarvelAlertsAddPhoneView } from '@/services/analytics/eventNames';
import { useCreateQuarvelAlertContext } from '../wizard/CreateQuarvelAlertContext';
import { QuarvelAlertsFooter } from '../wizard/QuarvelAlertsFooter';
import { QuarvelAlertsHeader } from '../wizard/QuarvelAlertsHeader';
import { StepBody } from '../wizard/StepBody';
import type { StepProps } from '../wizard/steps';
import { useQuarvelAlertsWizardHelper } from '../wizard/useQuarvelAlertsWizardHelper';
import { useStepView } from '../wizard/useStepView';

export function QuarvelAlertsAddPhoneNumber(props: StepProps) {
  const { updateForm } = useCreateQuarvelAlertContext();
  const { editScanMode, previousScan } = useQuarvelAlertsWizardHelper();
  useStepView(quarvelAlertsAddPhoneView);

  const [typed, setTyped] = useState<string>();
  const phone = typed ?? (editScanMode ? previousScan?.attributes.phone : undefined) ?? '';
  return (
    <>
      <QuarvelAlertsHeader
        {...props}
        headerText="Add Your Phone Number"
        subHeaderText="We notify you via a text message when a site opens."
      />
      <StepBody>
        <MaskedInput
          id="phone"
          accessibilityLabel="Phone number"
          placeholder="Enter phone number"
          keyboardType="phone-pad"
          returnKeyType="done"
          autoComplete="tel-national"
          mask={phoneMask}
          value={phone}
          setValue={setTyped}
          // The number of the alert is replaced as a whole.
          onFocus={() => setTyped((text) => text ?? '')}
        />
        <View.Row marginTop="small">
          <Text.BodyTiny fontColor="$colors-baseGray">*required for notification</Text.BodyTiny>
        </View.Row>
      </StepBody>
      <QuarvelAlertsFooter
        backButton
        isValid={phoneFormatRegex.test(phone)}
        onPress={() => updateForm({ phone })}
      />
    </>
  );
}
