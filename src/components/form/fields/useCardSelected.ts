import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { ScaledStyleSheet, type SpacingName, standardsParser } from '@/components/theme';

export const styles = ScaledStyleSheet.create({
  selectUnchecked: {
    borderWidth: '@borderWidth',
    borderColor: '$colors-baseBrown',
    borderRadius: '@borderRadiusMedium',
    marginBottom: '@medium',
  },
  selectChecked: {
    borderWidth: '2@s',
    borderColor: '$colors-interactionActive',
    borderRadius: '@borderRadiusMedium',
    marginTop: '-2@s',
  },
  selectDisabled: { opacity: 0.5 },
});

/** The look of a card that can be chosen among others. */
export function useCardSelected(currentValue: unknown, ownValue: unknown, padding: SpacingName = 'medium') {
  const isSelected = currentValue === ownValue;
  return useMemo(() => {
    const cardPadding: ViewStyle = {
      paddingVertical: standardsParser(padding, true),
      // Makes up for the thicker border.
      paddingHorizontal: standardsParser(padding) - (isSelected ? standardsParser('hairline') : 0),
    };
    const selectStyle = [styles.selectUnchecked, isSelected && styles.selectChecked];
    return { isSelected, cardPadding, selectStyle };
  }, [isSelected, padding]);
}
