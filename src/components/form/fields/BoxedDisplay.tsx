import upperFirst from 'lodash/upperFirst';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text, type TextMember, type TypographyName, styles as typography } from '@/components/text';
import { ScaledStyleSheet, spacingStandards, standardsParser } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View } from '@/components/view';

export const SELECTED_BORDER_WIDTH = 2 * spacingStandards.hairline;

export type BoxSide = 'left' | 'right';

export interface BoxedDisplayProps {
  boxStyle?: StyleProp<ViewStyle>;
  display: BoxSide;
  displayVal?: string;
  /** Two boxes stand side by side. */
  hasSecondary: boolean;
  isSelected: boolean;
  label?: string;
  labelStyle: TypographyName;
  labelLineHeight?: number;
  onDisplayPress(side: BoxSide): void;
  placeholder?: string;
  valueStyle: TypographyName;
}

const getText = (name: TypographyName) => Text[upperFirst(name) as TextMember];

/** A value with its label in a box that can be selected. */
export function BoxedDisplay({
  boxStyle,
  display,
  displayVal,
  hasSecondary,
  isSelected,
  label,
  labelStyle,
  labelLineHeight = typography[labelStyle].lineHeight,
  onDisplayPress,
  placeholder,
  valueStyle,
}: BoxedDisplayProps) {
  const Label = getText(labelStyle);
  const Value = getText(valueStyle);
  const labelText = label ? (
    <Label
      fontColor={isSelected ? '$colors-interactionActive' : undefined}
      style={{ lineHeight: labelLineHeight }}
    >
      {label}
    </Label>
  ) : null;
  const valueText = (
    <Value fontColor={displayVal || !placeholder ? undefined : '$colors-baseGrayLight'}>
      {`${displayVal || placeholder || ' '}${hasSecondary ? '' : ' '}`}
    </Value>
  );
  const id = `boxed-data-${display}`;
  return (
    <EventedTouchableOpacity
      id={id}
      eventID={id}
      testID={id}
      onPress={() => onDisplayPress(display)}
      accessibilityState={{ selected: isSelected }}
      style={[styles.box, isSelected && styles.selected, boxStyle]}
    >
      {hasSecondary ? (
        <View.Column>
          {labelText}
          {valueText}
        </View.Column>
      ) : (
        <View.Row justifyContent="center" paddingRight="medium">
          {valueText}
          {labelText}
        </View.Row>
      )}
    </EventedTouchableOpacity>
  );
}

/** The wider border takes its room from the padding, so that the text stays where it is. */
const getPadding = (border: number) => ({
  borderWidth: border,
  paddingLeft: standardsParser('medium') - border,
  paddingVertical: standardsParser('medium', true) - border,
});

const styles = ScaledStyleSheet.create({
  box: {
    flex: 1,
    borderRadius: '@borderRadiusMedium',
    borderColor: '$colors-baseBrown',
    ...getPadding(spacingStandards.hairline),
  },
  selected: { borderColor: '$colors-interactionActive', ...getPadding(SELECTED_BORDER_WIDTH) },
});
