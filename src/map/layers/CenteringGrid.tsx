import { View } from '@/components';
import { ScaledStyleSheet } from '@/components/theme';

/** A cross-hair over the middle of a map. */
export const CenteringGrid = () => (
  <View pointerEvents="none" style={styles.fill}>
    <View style={[styles.horizontal, styles.left]} />
    <View style={[styles.horizontal, styles.right]} />
    <View style={[styles.vertical, styles.top]} />
    <View style={[styles.vertical, styles.bottom]} />
    <View style={styles.ringBand}>
      <View style={styles.ring} />
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, alignItems: 'center' },
  horizontal: {
    position: 'absolute',
    top: '50%',
    marginTop: '-1@vs',
    width: '47%',
    height: '2@vs',
    backgroundColor: '$colors-baseGray',
  },
  left: { left: 0 },
  right: { right: 0 },
  vertical: { position: 'absolute', width: '2@s', backgroundColor: '$colors-baseGray' },
  top: { top: 0, height: '46.5%' },
  bottom: { bottom: 0, height: '46.5%' },
  ringBand: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {
    width: '20@s',
    height: '20@s',
    borderWidth: '2@s',
    borderRadius: '10@s',
    borderColor: '$colors-baseGray',
  },
});
