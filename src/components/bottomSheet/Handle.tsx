import { ScaledStyleSheet } from '../theme';
import { View } from '../view';

export const HandleHeight = 14;

/** The grab strip that heads a sheet. */
export function Handle() {
  return (
    <View style={styles.strip}>
      <View.Handle />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  strip: {
    height: HandleHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$colors-baseWhite',
    borderTopLeftRadius: '@borderRadiusLarge',
    borderTopRightRadius: '@borderRadiusLarge',
  },
});
