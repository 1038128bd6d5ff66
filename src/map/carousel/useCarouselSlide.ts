/*
 * Animates one vertical offset, `y`, between 0, where the cards are in place, and a point below
 * the map's edge. The style follows `y` unless a sheet has risen, whose travel then takes its
 * place.
 */
import { useCallback } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { scaleParser } from '@/components';
import { CAMPGROUND_CARD_HEIGHT } from './constants';
import type { CarouselProps } from './ResultsCarousel';

const IN = { duration: 350, easing: Easing.linear };
const OUT = { duration: 250, easing: Easing.linear };

/** Moves the cards in over the bottom edge of the map and out again. A sheet that rises takes them along. */
export function useCarouselSlide({
  bottomOffset,
  parallelAnim: sheetTop,
  parallelAnimStartY: sheetStartY,
}: Pick<CarouselProps, 'bottomOffset' | 'parallelAnim' | 'parallelAnimStartY'>) {
  const { height } = useSafeAreaFrame();
  const y = useSharedValue(0);
  // With an offset of 20 and a card 120 high the cards move down by 140, just past the edge.
  const outside = bottomOffset + scaleParser(CAMPGROUND_CARD_HEIGHT);

  const slideIn = useCallback(() => {
    y.value = withTiming(0, IN);
  }, [y]);
  const slideOut = useCallback(
    (onEnd: () => void) => {
      // Writing to `y` again, as `slideIn` does, ends this animation with `isFinished` false, so
      // `onEnd` runs only after a full slide.
      y.value = withTiming(outside, OUT, (isFinished) => {
        if (isFinished) scheduleOnRN(onEnd);
      });
    },
    [y, outside],
  );
  const style = useAnimatedStyle(() => {
    // In a frame 800 high with a start height of 100, a sheet top at 700 gives 0 and one at 600
    // gives 100.
    const risen = sheetTop?.value && sheetStartY ? height - sheetStartY - sheetTop.value : 0;
    return { transform: [{ translateY: risen > 0 ? risen : y.value }] };
  });
  return { slideIn, slideOut, style };
}
