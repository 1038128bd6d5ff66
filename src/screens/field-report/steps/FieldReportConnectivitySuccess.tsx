import { selectAmenityQuestions } from '@/screens/review/reviewUISelectors';
import { useAppSelector } from '@/store/react';
import { FieldReportStep, useFieldReport } from '../useFieldReport';
import { StepButtons } from './StepButtons';
import { StepCover } from './StepCover';
import { BadgeLine, StepBody, StepHeading } from './StepTexts';

export const FieldReportConnectivitySuccess = () => (
  <>
    <StepHeading>That's a wrap!</StepHeading>
    <StepBody>The results of the speed test will be added to this campground’s cell signal rating.</StepBody>
    <StepCover name="field_report_test_success" />
    <BadgeLine badge="Field Report Badge." style={{ marginTop: -8 }}>
      Answer a few more questions about this campground to earn your
    </BadgeLine>
  </>
);

export function FieldReportConnectivitySuccessFooter() {
  const { goTo } = useFieldReport();
  const hasQuestions = Object.keys(useAppSelector(selectAmenityQuestions)).length > 0;
  return (
    <StepButtons
      primary={{
        label: 'Next',
        eventID: 'field_report_success_next',
        onPress: () => goTo(hasQuestions ? FieldReportStep.amenities : FieldReportStep.thanks),
      }}
    />
  );
}
