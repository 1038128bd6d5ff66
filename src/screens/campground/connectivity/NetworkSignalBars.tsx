import { ScaledStyleSheet, View } from '@/components';

const barHeights = ['18@mvs0.2', '24@mvs0.2', '32@mvs0.2', '40@mvs0.2'];

/** One bar for each point of quality, of four. */
export function NetworkSignalBars({ qualityScore }: { qualityScore: number }) {
  return (
    <View.Row aria-hidden alignItems="flex-end" style={styles.box}>
      {bars.map((bar, index) => (
        <View key={barHeights[index]} style={[styles.bar, bar, index < qualityScore && styles.filled]} />
      ))}
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  box: { height: '40@mvs0.2', columnGap: 5.6 },
  bar: { width: 9.3, borderRadius: 2, backgroundColor: '$colors-baseGrayLight' },
  filled: { backgroundColor: '$colors-accentsDarkGreen' },
});
const bars = barHeights.map((height) => ScaledStyleSheet.create({ bar: { height } }).bar);
