import { type SpacingName, Text, View } from '@/components';
import type { StepProps } from './steps';

interface Props extends StepProps {
  headerText: string;
  subHeaderText?: string;
  /** The space below the title. */
  customSubheaderBottomMargin?: SpacingName;
}

export function QuarvelAlertsHeader({
  stepCurrent,
  stepTotal,
  headerText,
  subHeaderText,
  customSubheaderBottomMargin = 'mediumSmall',
}: Props) {
  return (
    <View.Column alignItems="center" paddingHorizontal="mediumLarge" paddingTop="medium">
      <Text.BodySmall marginBottom="small">{`Step ${stepCurrent} of ${stepTotal}`}</Text.BodySmall>
      <Text.Title accessibilityRole="header" marginBottom={customSubheaderBottomMargin}>
        {headerText}
      </Text.Title>
      {subHeaderText ? (
        <Text.Body textAlign="center" marginBottom="medium">
          {subHeaderText}
        </Text.Body>
      ) : null}
    </View.Column>
  );
}
