import { useState } from 'react';
import { type TypographyName, styles as typography } from '@/components/text';
import { ScaledStyleSheet, spacingStandards } from '@/components/theme';
import { View } from '@/components/view';
import { BoxedDisplay, type BoxSide, SELECTED_BORDER_WIDTH } from './BoxedDisplay';

export interface BoxedDataDisplayProps {
  displayVal?: string;
  displayLabel?: string;
  /** With a label for it, a second box joins the first. */
  secondaryDisplayVal?: string;
  secondaryDisplayLabel?: string;
  /** Called when the other box becomes the selected one. */
  onBoxPress?(side: BoxSide): void;
  placeholder?: string;
  labelStyle?: TypographyName;
  labelSelectedStyle?: TypographyName;
  valueStyle?: TypographyName;
}

const singleStyles = {
  labelStyle: 'bodyLargeBold',
  labelSelectedStyle: 'bodyLargeBold',
  valueStyle: 'bodyLargeBold',
} as const;
const doubleStyles = {
  labelStyle: 'bodySmallSemiBold',
  labelSelectedStyle: 'bodySmallBold',
  valueStyle: 'body',
} as const;

const getLineHeight = (name: TypographyName) => Number(typography[name].lineHeight);

/** One value in a box, or two in joined boxes of which one can be selected. */
export function BoxedDataDisplay({
  displayVal,
  displayLabel,
  secondaryDisplayVal,
  secondaryDisplayLabel,
  onBoxPress,
  placeholder,
  ...givenStyles
}: BoxedDataDisplayProps) {
  const hasSecondary = Boolean(secondaryDisplayLabel);
  const [selected, setSelected] = useState<BoxSide | undefined>(
    hasSecondary && onBoxPress ? 'left' : undefined,
  );
  const defaults = hasSecondary ? doubleStyles : singleStyles;
  const {
    labelStyle = defaults.labelStyle,
    labelSelectedStyle = defaults.labelSelectedStyle,
    valueStyle = defaults.valueStyle,
  } = givenStyles;

  const press = (side: BoxSide) => {
    if (side === selected) return;
    setSelected(side);
    onBoxPress?.(side);
  };
  const getBoxProps = (display: BoxSide) => ({
    display,
    hasSecondary,
    isSelected: selected === display,
    labelStyle: selected === display ? labelSelectedStyle : labelStyle,
    labelLineHeight: Math.max(getLineHeight(labelStyle), getLineHeight(labelSelectedStyle)),
    onDisplayPress: press,
    placeholder,
    valueStyle,
  });

  return (
    <View.Row alignItems="center">
      <BoxedDisplay
        {...getBoxProps('left')}
        displayVal={displayVal}
        label={displayLabel}
        boxStyle={hasSecondary && styles.left}
      />
      {hasSecondary && (
        <>
          <View.Divider
            orientation="vertical"
            alignSelf="stretch"
            backgroundColor={selected ? '$colors-interactionActive' : '$colors-baseGray'}
            style={{ width: selected ? SELECTED_BORDER_WIDTH : spacingStandards.hairline }}
          />
          <BoxedDisplay
            {...getBoxProps('right')}
            displayVal={secondaryDisplayVal}
            label={secondaryDisplayLabel}
            boxStyle={styles.right}
          />
        </>
      )}
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  left: { borderTopRightRadius: 0, borderBottomRightRadius: 0, borderRightWidth: 0 },
  right: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0, borderLeftWidth: 0 },
});
