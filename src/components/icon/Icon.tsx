import startCase from 'lodash/startCase';
import { useMemo } from 'react';
import { type Insets, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { registerIconType } from '@/services/analytics/tracking/clickLabel';
import {
  type ColorToken,
  colorParser,
  iconHitSlop,
  type StandardsName,
  scaleParser,
  standardsParser,
} from '../theme';
import { EventedTouchableOpacity } from '../touchable/EventedTouchableOpacity';
import { View } from '../view';
import { pointerEventsStyles } from '../view/pointerEvents';
import { fontIcons, type IconKey } from './fontIcons';
import { type GlyphName, glyphCodePoints } from './glyphs';
import { isQuarvelIcon } from './isQuarvelIcon';

export interface IconProps {
  icon?: IconKey;
  tintColor?: ColorToken;
  /** Design units, or a spacing name. */
  size?: number | StandardsName;
  disabled?: boolean;
  onPress?: (id?: string) => unknown;
  onLongPress?: () => unknown;
  delayLongPress?: number;
  hitSlop?: Insets;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  eventID?: string;
  id?: string;
  /** What a pressable icon is called by screen readers; default the words of its key. */
  accessibilityLabel?: string;
}

function iconSize(size: IconProps['size']) {
  return typeof size === 'number'
    ? scaleParser(`${size}@mvs0.8`)
    : standardsParser(size || 'medium', true, 0.8);
}

export const iconLabel = (icon: IconKey | undefined) => startCase(icon);

export function Icon({
  icon,
  tintColor = '$colors-baseBrown',
  size,
  disabled,
  onPress,
  onLongPress,
  delayLongPress,
  hitSlop = iconHitSlop,
  containerStyle,
  testID,
  eventID,
  id,
  accessibilityLabel,
}: IconProps) {
  const fontSize = useMemo(() => iconSize(size), [size]);
  // "59" is an alpha of about 35 %.
  const color = `${colorParser(tintColor)}${disabled ? '59' : ''}`;
  const glyph: GlyphName = isQuarvelIcon(icon) ? fontIcons[icon] : 'magnifying_glass';

  const drawing = (
    <Text
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[styles.glyph, { fontSize, lineHeight: fontSize, color }]}
    >
      {String.fromCodePoint(glyphCodePoints[glyph])}
    </Text>
  );

  if (!onPress && !onLongPress) {
    return (
      <View id={id} testID={testID} hitSlop={hitSlop} pointerEvents="box-none" style={containerStyle}>
        {drawing}
      </View>
    );
  }
  return (
    <EventedTouchableOpacity
      id={id}
      testID={testID}
      eventID={eventID || testID || ''}
      hitSlop={hitSlop}
      onPress={disabled ? undefined : onPress}
      onLongPress={onLongPress}
      {...(delayLongPress && { delayLongPress })}
      accessibilityLabel={accessibilityLabel ?? iconLabel(icon)}
      accessibilityState={{ disabled: Boolean(disabled) }}
      style={[pointerEventsStyles[onPress ? 'auto' : 'box-none'], containerStyle]}
    >
      {drawing}
    </EventedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  glyph: { fontFamily: 'quarvel-icons', fontWeight: 'normal', fontStyle: 'normal', textAlign: 'center' },
});

registerIconType(Icon);
