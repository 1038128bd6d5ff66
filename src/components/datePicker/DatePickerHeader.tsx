/*
 * Writes a month as a heading such as `June 2027`, and nothing when there is no date. The caller's
 * `style` and font limit go on to the text.
 */
import { format } from 'date-fns/format';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/text';

interface DatePickerHeaderProps {
  date?: Date;
  style?: StyleProp<TextStyle>;
  maxFontSizeMultiplier?: number;
}

/** The title of a month. */
export function DatePickerHeader({ date, ...text }: DatePickerHeaderProps) {
  if (!date) return null;
  return (
    <Text.BodySemiBold textAlign="center" marginBottom="medium" accessibilityRole="header" {...text}>
      {format(date, 'MMMM yyyy')}
    </Text.BodySemiBold>
  );
}
