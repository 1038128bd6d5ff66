import type { StyleProp, ViewStyle } from 'react-native';
import { Icon, ScaledStyleSheet, Text, View } from '@/components';

const labels = {
  instant: { full: 'Instant Book', short: 'Instant' },
  request: { full: 'Request to Book', short: 'Request' },
};

interface Props {
  mode: keyof typeof labels;
  isLarge?: boolean;
  truncated?: boolean;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  containerStyle?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ViewStyle>;
}

/** Tells in the corner of its parent how a place is booked. */
export function BookPill({
  mode,
  isLarge = false,
  truncated = false,
  allowFontScaling = true,
  maxFontSizeMultiplier,
  containerStyle,
  customStyle,
}: Props) {
  const Label = isLarge ? Text.BodySemiBold : Text.BodyTinyBold;
  return (
    <View.Row
      alignItems="center"
      backgroundColor="$colors-baseWhite"
      paddingHorizontal="small"
      gap="small"
      style={[styles.pill, containerStyle, customStyle]}
    >
      <Label fontColor="$colors-interactionDark" {...{ allowFontScaling, maxFontSizeMultiplier }}>
        {labels[mode][truncated ? 'short' : 'full']}
      </Label>
      {mode === 'instant' && (
        <Icon icon="instantBook" size={isLarge ? 'mediumSmall' : 9} tintColor="$colors-interactionDark" />
      )}
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  pill: {
    position: 'absolute',
    right: '@base',
    bottom: '@base',
    borderRadius: '@borderRadiusSmall',
    borderWidth: '@hairline',
    borderColor: '$colors-interactionDark',
  },
});
