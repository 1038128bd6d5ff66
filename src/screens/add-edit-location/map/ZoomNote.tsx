import type { StyleProp, ViewStyle } from 'react-native';
import { ScaledStyleSheet, standardsParser, Text, View } from '@/components';
import { NAV_SHADOW } from '@/navigation/constants';

/** Shown while the map is too far out to place something on it. */
export const ZoomNote = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none" style={[styles.note, style]}>
    <Text.BodySmall textAlign="center">Zoom in for a more precise location</Text.BodySmall>
  </View>
);

const styles = ScaledStyleSheet.create({
  note: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: '@medium',
    // A phone that lies on its side has little height.
    paddingVertical: standardsParser('medium', true),
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-baseWhite',
    ...NAV_SHADOW,
  },
});
