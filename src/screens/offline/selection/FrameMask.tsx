import { ScaledStyleSheet, View } from '@/components';
import { isAndroid } from '@/utils/platform';
import type { FrameOffsets } from './useFrame';

interface Props extends FrameOffsets {
  isTooLarge: boolean;
}

/** Dims what lies around the chosen area. The map can be moved through it. */
export function FrameMask({ horizontalOffset, topOffset, bottomOffset, isTooLarge }: Props) {
  const sides = { left: horizontalOffset, right: horizontalOffset };
  const bottomHeight = bottomOffset * (isAndroid ? 1.2 : 1);
  return (
    <View pointerEvents="none" style={styles.fill}>
      <View style={[styles.strip, sides, { top: 0, height: topOffset }]} />
      <View style={[styles.strip, { top: 0, bottom: 0, left: 0, width: horizontalOffset }]} />
      <View style={[styles.strip, { top: 0, bottom: 0, right: 0, width: horizontalOffset }]} />
      <View style={[styles.strip, sides, { bottom: 0, height: bottomHeight }]} />
      {isTooLarge && <View style={[styles.border, sides, { top: topOffset, bottom: bottomOffset }]} />}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  strip: { position: 'absolute', backgroundColor: '$colors-disableOverlayDark' },
  border: { position: 'absolute', borderWidth: 5, borderColor: '$colors-interactionErrorRed' },
});
