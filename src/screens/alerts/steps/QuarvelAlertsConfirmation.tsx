import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Text, useDisableAndroidBack, View } from '@/components';
import { quarvelAlertsReviewScanView } from '@/services/analytics/eventNames';
import { formatPhoneNumber } from '@/utils/format';
import { formatScanDay, getScanDetailsText } from '../scanTexts';
import { useQuarvelAlerts } from '../useQuarvelAlerts';
import { useCreateQuarvelAlertContext } from '../wizard/CreateQuarvelAlertContext';
import { QuarvelAlertsFooter } from '../wizard/QuarvelAlertsFooter';
import { QuarvelAlertsHeader } from '../wizard/QuarvelAlertsHeader';
import { StepBody } from '../wizard/StepBody';
import type { StepProps } from '../wizard/steps';
import { useQuarvelAlertsWizardHelper } from '../wizard/useQuarvelAlertsWizardHelper';
import { useStepView } from '../wizard/useStepView';
import { useSubmitScan } from './useSubmitScan';

const SectionTitle = ({ children }: { children: string }) => (
  <Text.TitleSmallSans textAlign="left" marginTop="mediumLarge" marginBottom="mediumSmall">
    {children}
  </Text.TitleSmallSans>
);

/** Shows what was chosen, and sends it. */
export function QuarvelAlertsConfirmation(props: StepProps) {
  const navigation = useNavigation();
  const { formValues } = useCreateQuarvelAlertContext();
  const { campgrounds = [], startDate, minimumNights, phone } = formValues;
  const { scanCreateMode } = useQuarvelAlertsWizardHelper();
  const { orvoPlan } = useQuarvelAlerts();
  const { submit, isSubmitting } = useSubmitScan();
  useStepView(quarvelAlertsReviewScanView);
  useDisableAndroidBack(isSubmitting);
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !isSubmitting }), [navigation, isSubmitting]);

  return (
    <>
      <QuarvelAlertsHeader
        {...props}
        headerText="Last Step!"
        subHeaderText="Confirm to start your Quarvel Alerts."
      />
      <StepBody>
        <SectionTitle>DETAILS</SectionTitle>
        <View.Column gap="base">
          <Text.BodyBold>{campgrounds.map(({ name }) => name).join(', ')}</Text.BodyBold>
          <Text.Body>{`${formatScanDay(startDate)} arrival`}</Text.Body>
          <Text.Body>{`${minimumNights ?? ''} or more nights`}</Text.Body>
          <Text.Body>{formatPhoneNumber(phone)}</Text.Body>
        </View.Column>
        <SectionTitle>ORVO QUARVEL ALERTS</SectionTitle>
        <View.Column gap="base">
          {orvoPlan?.attributes && <Text.Body>{getScanDetailsText(orvoPlan.attributes)}</Text.Body>}
          <Text.Body>Includes ORVO maps + ORVO discounts</Text.Body>
        </View.Column>
      </StepBody>
      <QuarvelAlertsFooter
        backButton
        isValid
        isBusy={isSubmitting}
        buttonText={scanCreateMode ? 'Confirm' : 'Save Changes'}
        onPress={submit}
      />
    </>
  );
}
