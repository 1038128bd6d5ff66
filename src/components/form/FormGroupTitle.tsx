import { Text } from '@/components/text';
import { View } from '@/components/view';
import { MINIMUM_RATING_GROUP } from './formGroupStyles';
import { RatingValue } from './RatingValue';

interface FormGroupTitleProps {
  /** Absent when the title is hidden. */
  label?: string;
  nodeId?: string;
  depth: number;
  currentStep?: number;
  addGutters?: boolean;
}

export function FormGroupTitle({ label, nodeId, depth, currentStep, addGutters }: FormGroupTitleProps) {
  const isWizard = currentStep !== undefined;
  if (depth === 0) {
    if (!isWizard) return null;
    return (
      <View.Row marginBottom="base">
        {label ? <Text.SubHeader marginBottom="base">{label}</Text.SubHeader> : null}
      </View.Row>
    );
  }
  if (!label) return null;
  if (isWizard) {
    return (
      <View.Column marginBottom="base" marginTop="largeSmall">
        <Text.BodyLargeBold>{label}</Text.BodyLargeBold>
      </View.Column>
    );
  }
  return (
    <View.Row alignItems="center" marginBottom="base" paddingHorizontal={addGutters ? 'mediumLarge' : 'none'}>
      <Text.BodySmallBold textAlign="left" letterSpacing={1}>
        {label.toUpperCase()}
      </Text.BodySmallBold>
      {nodeId === MINIMUM_RATING_GROUP && <RatingValue />}
    </View.Row>
  );
}
