import { Icon } from '@/components/icon';
import { type ColorToken, colorParser, ScaledStyleSheet, shadows } from '@/components/theme';
import { View } from '@/components/view';
import { DeviceService } from '@/services/DeviceService';

export interface SliderThumbProps {
  /** The plain look of the drive-time slider. */
  driveTime?: boolean;
  size?: number;
  thumbColor?: ColorToken;
}

export function SliderThumb({
  driveTime = false,
  size = 40,
  thumbColor = '$colors-baseWhite',
}: SliderThumbProps) {
  if (driveTime) {
    const circle = {
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: colorParser(thumbColor),
    };
    return <View style={[styles.plain, circle]} />;
  }
  return (
    <View style={styles.thumb}>
      <Icon icon="dragHandle" size={DeviceService.isTablet() ? 'medium' : 'mediumLarge'} />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  plain: { ...shadows.quarvelBoxShadow, borderWidth: 1, borderColor: '$colors-baseGrayLight' },
  thumb: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: '@hairline',
    borderColor: '$colors-baseBrown',
    backgroundColor: '$colors-baseWhite',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 2,
    transform: [{ rotate: '90deg' }],
  },
});
