/*
 * Puts the map's recentre button into a white, shadowed square with sides of
 * `NAV_CONTENT_DIMENSION`. The caller's `style` comes last, so it can place the square and also
 * override its look.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ScaledStyleSheet, View } from '@/components';
import { RecenterButton } from '@/map/view';
import { NAV_CONTENT_DIMENSION, NAV_SHADOW } from '@/navigation/constants';

interface Props {
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

export const RecenterSquare = ({ onPress, style }: Props) => (
  <View style={[styles.square, style]}>
    <RecenterButton onSearchSelected={onPress} />
  </View>
);

const styles = ScaledStyleSheet.create({
  square: {
    width: NAV_CONTENT_DIMENSION,
    height: NAV_CONTENT_DIMENSION,
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-baseWhite',
    ...NAV_SHADOW,
  },
});
