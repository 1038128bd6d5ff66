/*
 * Opens the flow with an invitation, whose footer either moves on to the next step or leaves
 * through `exit`. Leaving at `stepIndex` 0 pops no steps and, with no continuation given, just
 * goes back one screen.
 */
import { useFieldReport } from '../useFieldReport';
import { StepButtons } from './StepButtons';
import { StepCover } from './StepCover';
import { BadgeLine, StepHeading } from './StepTexts';

export const FieldReportIntro = () => (
  <>
    <StepHeading allowFontScaling>Looks like you're camping!</StepHeading>
    <BadgeLine allowFontScaling badge="Field Report Badge.">
      Answer a few questions to earn a
    </BadgeLine>
    <StepCover name="field_report_intro" />
  </>
);

export function FieldReportIntroFooter() {
  const { next, exit } = useFieldReport();
  return (
    <StepButtons
      primary={{ label: 'Get Started', eventID: 'field_report_get_started', onPress: next }}
      plain={{ label: 'Maybe Later', eventID: 'field_report_maybe_later', onPress: exit }}
    />
  );
}
