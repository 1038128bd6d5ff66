import { useAppDispatch, useAppSelector } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { Button } from '../button';
import { Text } from '../text';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';
import type { BottomSheetOptions } from './BottomSheetContext';

interface ToggleProps {
  toggleSelector: NonNullable<BottomSheetOptions['toggleSelector']>;
  countSelector?: BottomSheetOptions['countSelector'];
}

/** Where the bottom, middle and top card lie: stacked while closed, fanned out while open. */
const closedCards = [[], [{ translateX: 3 }, { translateY: -2 }], [{ translateX: 6 }, { translateY: -4 }]];
const openCards = [
  [{ rotate: '10deg' }],
  [{ translateX: 3 }, { translateY: -1 }, { rotate: '20deg' }],
  [{ translateX: 6 }, { translateY: -2 }, { rotate: '30deg' }],
];

const noCount = () => undefined;

export function BottomSheetCardToggle({
  countSelector,
  enabled,
}: Pick<ToggleProps, 'countSelector'> & { enabled: boolean }) {
  const count = useAppSelector(countSelector ?? noCount);
  const cards = enabled ? openCards : closedCards;
  return (
    <View style={styles.box}>
      {cards.map((transform, index) => (
        <View key={index} style={[styles.card, { transform }]}>
          {countSelector && index === cards.length - 1 && <Text.BodyBold>{count || 0}</Text.BodyBold>}
        </View>
      ))}
    </View>
  );
}

export function BottomSheetToggle({ toggleSelector, countSelector }: ToggleProps) {
  const dispatch = useAppDispatch();
  const enabled = Boolean(useAppSelector(toggleSelector));
  return (
    <Button.Unstyled
      id="bottom_sheet_toggle"
      eventID="bottom_sheet_toggle"
      accessibilityLabel="Show selected"
      accessibilityState={{ selected: enabled }}
      style={styles.button}
      onPress={() => dispatch(updateUI({ amenitiesSheetToggle: !enabled }))}
    >
      <BottomSheetCardToggle countSelector={countSelector} enabled={enabled} />
    </Button.Unstyled>
  );
}

const styles = ScaledStyleSheet.create({
  button: { paddingVertical: 0 },
  box: { width: '22@vs', height: '26@vs' },
  card: {
    position: 'absolute',
    width: '22@vs',
    height: '26@vs',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    borderWidth: 1,
    borderColor: '$colors-baseBlack',
    backgroundColor: '$colors-baseWhite',
  },
});
