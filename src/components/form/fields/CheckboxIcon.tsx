import { memo, useContext } from 'react';
import { Icon, type IconKey } from '@/components/icon';
import { type ColorToken, ScaledStyleSheet, shadows } from '@/components/theme';
import { View } from '@/components/view';
import { CheckboxContext, type CheckboxValue } from './CheckboxContext';

interface Glyph {
  icon: IconKey;
  tintColor: ColorToken;
}

const squareGlyphs: Record<CheckboxValue, Glyph | undefined> = {
  0: undefined,
  1: { icon: 'check', tintColor: '$colors-baseWhite' },
  2: { icon: 'minus', tintColor: '$colors-baseWhite' },
};

/** The box of the checkbox around it. */
export const CheckboxIcon = memo(function CheckboxIcon({ circleStyle = false }: { circleStyle?: boolean }) {
  const { checkboxValue } = useContext(CheckboxContext);
  const isChosen = checkboxValue !== 0;
  const circleGlyph: Glyph = {
    icon: 'check',
    tintColor: isChosen ? '$colors-baseWhite' : '$colors-baseBrown',
  };
  const glyph = circleStyle ? circleGlyph : squareGlyphs[checkboxValue];
  const look = circleStyle
    ? [styles.circle, isChosen && styles.chosenFill]
    : isChosen
      ? [styles.chosen, styles.chosenFill]
      : styles.empty;
  return <View style={[styles.box, look]}>{glyph && <Icon {...glyph} size={14} />}</View>;
});

const styles = ScaledStyleSheet.create({
  box: { width: '24@vs', height: '24@vs', alignItems: 'center', justifyContent: 'center' },
  empty: {
    borderWidth: '@borderWidth',
    borderColor: '$colors-baseBrown',
    borderRadius: '@borderRadiusSmall',
    backgroundColor: '$colors-baseWhite',
  },
  chosen: { borderRadius: '@borderRadiusMedium' },
  chosenFill: { backgroundColor: '$colors-interactionActive' },
  circle: { borderRadius: '12@vs', backgroundColor: '$colors-baseNeutral', ...shadows.quarvelBoxShadow },
});
