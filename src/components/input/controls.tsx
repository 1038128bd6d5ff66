import { Icon } from '../icon';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';

export function PasswordEye({ isHidden, onPress }: { isHidden: boolean; onPress(): void }) {
  return (
    <View style={styles.control}>
      <Icon
        icon="eye"
        size="medium"
        tintColor="$colors-baseGrayDark"
        testID="toggle_password"
        eventID="toggle_password"
        accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
        onPress={onPress}
      />
      {!isHidden && <View style={styles.bar} />}
    </View>
  );
}

export function ClearControl({ atTop, onPress }: { atTop?: boolean; onPress(): void }) {
  return (
    <View style={[styles.control, atTop && styles.atTop]}>
      <Icon
        icon="close"
        size="base"
        tintColor="$colors-baseGrayDark"
        testID="android_clear_text"
        eventID="android_clear_text"
        accessibilityLabel="Clear text"
        onPress={onPress}
      />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  control: { position: 'absolute', right: '5%' },
  atTop: { top: '10%' },
  bar: {
    position: 'absolute',
    top: '6@vs',
    width: '18@s',
    height: '4@vs',
    borderBottomWidth: '2@s',
    borderBottomColor: '$colors-baseBrown',
    transform: [{ rotate: '34deg' }],
    pointerEvents: 'none',
  },
});
