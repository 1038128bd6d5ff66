import { Image, Text, useDisableAndroidBack } from '@/components';
import { quarvelAlertsConfirmationView } from '@/services/analytics/eventNames';
import { QuarvelAlertsFooter } from '../wizard/QuarvelAlertsFooter';
import { StepBody } from '../wizard/StepBody';
import { useStepView } from '../wizard/useStepView';

/** The end of the wizard. */
export function QuarvelAlertsCongrats() {
  useDisableAndroidBack();
  useStepView(quarvelAlertsConfirmationView);
  return (
    <>
      <StepBody>
        <Text.SubHeader accessibilityRole="header" marginTop="xLarge" marginBottom="medium">
          Congrats, you're all set!
        </Text.SubHeader>
        <Text.Body textAlign="center" marginBottom="mediumLarge">
          Keep an eye on your phone, we will send you a text message when a spot opens up.
        </Text.Body>
        <Image uri="alert_congrats" width={222} height={215} resizeMode="contain" alignSelf="center" />
      </StepBody>
      <QuarvelAlertsFooter isValid isLast buttonText="View My Quarvel Alerts" />
    </>
  );
}
