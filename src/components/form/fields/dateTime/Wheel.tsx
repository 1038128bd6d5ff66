import { type CSSProperties, type KeyboardEvent, useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
} from 'react-native';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { getKeyTarget } from '../slider/sliderMath';

export interface WheelProps {
  name: string;
  labels: string[];
  selected: number;
  onSelect(index: number): void;
}

export const WHEEL_ROW_HEIGHT = 40;
const ROWS_SHOWN = 5;
/** Scrolling in the browser has no end event. */
const SETTLE_MS = 120;

/** A column that snaps to its entries; turned by finger, mouse or keys. */
export function Wheel({ name, labels, selected, onSelect }: WheelProps) {
  const scroll = useRef<ScrollView>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const row = useRef(selected);

  useEffect(() => {
    row.current = selected;
    scroll.current?.scrollTo({ y: selected * WHEEL_ROW_HEIGHT, animated: false });
  }, [selected]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    row.current = Math.round(nativeEvent.contentOffset.y / WHEEL_ROW_HEIGHT);
    clearTimeout(settling.current);
    settling.current = setTimeout(() => row.current !== selected && onSelect(row.current), SETTLE_MS);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    // Down goes to the next entry, as the wheel shows them.
    const flipped = { ArrowUp: 'ArrowDown', ArrowDown: 'ArrowUp' }[event.key] ?? event.key;
    const target = getKeyTarget(flipped, selected, 1, 0, labels.length - 1);
    if (target === undefined) return;
    event.preventDefault();
    if (target !== selected) onSelect(target);
  };
  const spinButton = {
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
    <View style={styles.wheel} {...spinButton}>
      <ScrollView
        ref={scroll}
        focusable={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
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
