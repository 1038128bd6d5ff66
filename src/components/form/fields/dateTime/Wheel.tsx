import { type CSSProperties, type KeyboardEvent, useEffect, useRef, useState } from 'react';
import {
  type AccessibilityActionEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
} from 'react-native';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { isWeb } from '@/utils/platform';
import { getKeyTarget } from '../slider/sliderMath';

export interface WheelProps {
  name: string;
  labels: string[];
  selected: number;
  onSelect(index: number): void;
}

export const WHEEL_ROW_HEIGHT = 40;
const ROWS_SHOWN = 5;
/** Scrolling has no end event that comes everywhere. */
const SETTLE_MS = 120;

/** A column that snaps to its entries; turned by finger, mouse or keys. */
export function Wheel({ name, labels, selected, onSelect }: WheelProps) {
  const scroll = useRef<ScrollView>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const row = useRef(selected);
  const isHeld = useRef(false);
  // Phones can't scroll before the entries are laid out.
  const [firstOffset] = useState({ x: 0, y: selected * WHEEL_ROW_HEIGHT });

  useEffect(() => {
    row.current = selected;
    scroll.current?.scrollTo({ y: selected * WHEEL_ROW_HEIGHT, animated: false });
  }, [selected]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const select = (index: number) => {
    if (index !== selected && labels[index] !== undefined) onSelect(index);
  };
  const settle = () => {
    clearTimeout(settling.current);
    if (!isHeld.current) settling.current = setTimeout(() => select(row.current), SETTLE_MS);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    row.current = Math.round(nativeEvent.contentOffset.y / WHEEL_ROW_HEIGHT);
    settle();
  };
  const hold = (isNowHeld: boolean) => () => {
    isHeld.current = isNowHeld;
    settle();
  };
  const onKeyDown = (event: KeyboardEvent) => {
    // Down goes to the next entry, as the wheel shows them.
    const flipped = { ArrowUp: 'ArrowDown', ArrowDown: 'ArrowUp' }[event.key] ?? event.key;
    const target = getKeyTarget(flipped, selected, 1, 0, labels.length - 1);
    if (target === undefined) return;
    event.preventDefault();
    select(target);
  };
  const onAccessibilityAction = ({ nativeEvent }: AccessibilityActionEvent) =>
    select(selected + (nativeEvent.actionName === 'increment' ? 1 : -1));
  const phoneControl = {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: name,
    accessibilityValue: { text: labels[selected] },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction,
  } as const;
  const browserControl = {
    role: 'spinbutton',
    tabIndex: 0,
    onKeyDown,
    'aria-label': name,
    'aria-valuenow': selected,
    'aria-valuemin': 0,
    'aria-valuemax': labels.length - 1,
    'aria-valuetext': labels[selected],
  } as object;
  return (
    <View style={styles.wheel} {...(isWeb ? browserControl : phoneControl)}>
      <ScrollView
        ref={scroll}
        focusable={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={firstOffset}
        snapToInterval={WHEEL_ROW_HEIGHT}
        decelerationRate="fast"
        nestedScrollEnabled
        onScrollBeginDrag={hold(true)}
        onScrollEndDrag={hold(false)}
        onScroll={onScroll}
        style={snapping}
        contentContainerStyle={styles.entries}
      >
        {labels.map((label, index) => (
          <Pressable
            key={label}
            tabIndex={-1}
            aria-hidden
            onPress={() => onSelect(index)}
            style={[styles.entry, snapPoint]}
          >
            <Text.Body fontColor={index === selected ? undefined : '$colors-baseGray'}>{label}</Text.Body>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const snapping = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as CSSProperties as object;
const snapPoint = { scrollSnapAlign: 'center' } as CSSProperties as object;
const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROWS_SHOWN * WHEEL_ROW_HEIGHT },
  entries: { paddingVertical: ((ROWS_SHOWN - 1) / 2) * WHEEL_ROW_HEIGHT },
  entry: { height: WHEEL_ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
