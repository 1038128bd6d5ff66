/*
 * Draws a moving window of cards around the centre result. The whole row is shifted by the shared
 * values in `motion`, and the same values go to each card, which works out its own lift from them.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { outOfReach } from '@/components';
import { DeviceService } from '@/services/DeviceService';
import type { ListedPlace } from '../search/listedPlace';
import { CarouselCard } from './CarouselCard';
import type { RowMotion } from './useCarouselMotion';

const isTablet = DeviceService.isTablet();
/**
 * The number of mounted cards is fixed, whatever the length of `results`.
 */
const SLOTS = Array.from({ length: isTablet ? 9 : 5 }, (_, slot) => slot);
/**
 * A phone has two slots on either side of the centre; a tablet has three before it and five after.
 */
export const CENTRE_SLOT = isTablet ? 3 : 2;

interface Props {
  results: ListedPlace[];
  /** The result at the centre. */
  centre: number;
  motion: RowMotion;
  cardWidth: number;
  startX: number;
  /** The row lies over another one that takes the touches. */
  isOverlay?: boolean;
}

/** However many results there are, only those around the centre are drawn. */
export function CarouselRow({ results, centre, motion, cardWidth, startX, isOverlay }: Props) {
  const { x, opacity, offsetX } = motion;
  const style = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateX: x.value + (offsetX?.value ?? 0) }],
  }));
  // On a phone with `centre` 4 the slots show results 2 to 6. With `centre` 0 the first two find
  // no result and stay empty, but keep their width so the centre does not move. Keys follow the
  // slot, so a new centre gives mounted cards other results.
  return (
    <Animated.View
      style={[styles.row, isOverlay && styles.overlay, style]}
      aria-hidden={isOverlay}
      importantForAccessibility={isOverlay ? 'no-hide-descendants' : 'auto'}
      {...(isOverlay && outOfReach)}
    >
      {SLOTS.map((slot) => (
        <CarouselCard
          key={slot}
          result={results[centre + slot - CENTRE_SLOT]}
          index={slot - CENTRE_SLOT}
          translationX={x}
          overlayOffsetX={offsetX}
          startX={startX}
          cardWidth={cardWidth}
        />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  overlay: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
