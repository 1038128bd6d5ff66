/*
 * Draws one booking fact as a small bordered pill. The caller picks a variant and passes the facts
 * about the place; getBookingLabel turns both into texts, icon and colours, or into nothing, in
 * which case no pill is drawn.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { colorParser, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { type BookingFacts, type BookingLabelVariant, getBookingLabel } from './bookingLabels';

export interface BookingLabelProps extends BookingFacts {
  variant: BookingLabelVariant;
  /**
   * Permits the short text, but doesn't force it: a label without a labelTruncated still shows in
   * full, cut to one line.
   */
  allowTruncation?: boolean;
  /** Places the pill. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Where the caller shows it; it looks the same in both. */
  placement?: 'listCard' | 'mapCard';
}

/** A pill that tells how, or whether, a place can be booked. */
export function BookingLabel({ variant, allowTruncation, containerStyle, ...facts }: BookingLabelProps) {
  // Callers may render this without checking the facts first, since a missing configuration ends
  // in null here.
  const config = getBookingLabel(variant, facts);
  if (!config) return null;
  const { label, labelTruncated, icon, iconColor, textColor, backgroundColor, borderColor } = config;
  return (
    <View.Row
      alignItems="center"
      alignSelf="flex-start"
      backgroundColor={backgroundColor}
      style={[styles.pill, { borderColor: colorParser(borderColor) }, containerStyle]}
    >
      {icon && (
        <View.Column marginRight="base">
          <Icon icon={icon} size="mediumSmall" tintColor={iconColor} />
        </View.Column>
      )}
      <Text.BodyXSmallSemiBold fontColor={textColor} allowFontScaling={false} numberOfLines={1} flexShrink>
        {(allowTruncation && labelTruncated) || label}
      </Text.BodyXSmallSemiBold>
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  pill: {
    borderRadius: '@borderRadiusMediumSmall',
    borderWidth: '@hairline',
    paddingHorizontal: '@base',
    paddingVertical: 3,
  },
});
