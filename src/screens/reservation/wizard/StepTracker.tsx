import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ScaledStyleSheet, Text, useIsLow, View } from '@/components';

/** How far a wizard has come. */
export function StepTracker({ stepIndex, stepCount }: { stepIndex: number; stepCount: number }) {
  const { width } = useSafeAreaFrame();
  const isLow = useIsLow();
  return (
    <View.Column>
      <View style={[styles.bar, { width: (width / stepCount) * (stepIndex + 1) }]} />
      <Text.BodySmall
        textAlign="center"
        marginTop={isLow ? 'mediumLarge' : 'base'}
        fontColor="$colors-baseGray"
        style={isLow && styles.betweenButtons}
      >
        {`Step ${stepIndex + 1} of ${stepCount}`}
      </Text.BodySmall>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  bar: { height: '8@mvs0.5', backgroundColor: '$colors-interactionActive' },
  betweenButtons: { position: 'absolute', top: '100%', alignSelf: 'center' },
});
