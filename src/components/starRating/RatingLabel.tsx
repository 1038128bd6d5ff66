import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../text';
import { type ColorToken, type SpacingName, standardsParser } from '../theme';
import { ratingText } from './stars';

export interface RatingLabelProps {
  label?: string;
  reviewCount?: number;
  labelMargin?: SpacingName;
  labelStyle?: StyleProp<TextStyle>;
  labelColor?: ColorToken;
  shouldApplyLabelFlex?: boolean;
}

export function RatingLabel({
  label,
  reviewCount,
  labelMargin = 'base',
  labelStyle,
  labelColor,
  shouldApplyLabelFlex = true,
}: RatingLabelProps) {
  return (
    <Text.BodyXSmall
      numberOfLines={1}
      allowFontScaling={false}
      fontColor={labelColor}
      style={[
        { marginLeft: standardsParser(labelMargin, true, 0.1) },
        shouldApplyLabelFlex && { flex: 1 },
        labelStyle,
      ]}
    >
      {ratingText(reviewCount, label)}
    </Text.BodyXSmall>
  );
}
