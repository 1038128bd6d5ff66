import { ScaledStyleSheet, View } from '@/components';

/** A cross-hair over the middle of a map. */
export const CenteringGrid = () => (
  <>
    <View pointerEvents="none" style={[styles.fill, styles.column]}>
      <View style={styles.vertical} />
      <View style={styles.ring} />
      <View style={styles.vertical} />
    </View>
    <View pointerEvents="none" style={[styles.fill, styles.row]}>
      <View style={styles.horizontal} />
      <View style={styles.gap} />
      <View style={styles.horizontal} />
    </View>
  </>
);

const styles = ScaledStyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, alignItems: 'center' },
  column: { flexDirection: 'column' },
  row: { flexDirection: 'row' },
  vertical: { flex: 1, width: '2@s', backgroundColor: '$colors-baseGray' },
  horizontal: { flex: 1, height: '2@vs', backgroundColor: '$colors-baseGray' },
  gap: { width: '20@s' },
  ring: {
    width: '20@s',
    height: '20@s',
    borderWidth: '2@s',
    borderRadius: '10@s',
    borderColor: '$colors-baseGray',
  },
});
