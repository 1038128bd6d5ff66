import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ScaledStyleSheet, Text, View } from '@/components';

/** How far a wizard has come. */
export function StepTracker({ stepIndex, stepCount }: { stepIndex: number; stepCount: number }) {
  const { width } = useSafeAreaFrame();
  return (
    <View.Column>
      <View style={[styles.bar, { width: (width / stepCount) * (stepIndex + 1) }]} />
      <Text.BodySmall textAlign="center" marginTop="base" fontColor="$colors-baseGray">
        {`Step ${stepIndex + 1} of ${stepCount}`}
      </Text.BodySmall>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  bar: { height: '8@mvs0.5', backgroundColor: '$colors-interactionActive' },
});
