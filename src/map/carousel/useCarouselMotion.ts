import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isAndroid } from '@/utils/platform';
import { getIndexAfterSwipe } from './carouselIndex';

const SLIDE_MS = 250;
/** Android draws the new cards a little later. */
const DEAL_MS = isAndroid ? 50 : 0;
const OVERLAY_MS = 300;

/** A drag up or down belongs to the map or the sheet below. */
const DRAG_START = 10;

export interface RowMotion {
  x: SharedValue<number>;
  opacity: SharedValue<number>;
  /** Holds the upper row in place while the lower one is back at rest. */
  offsetX?: SharedValue<number>;
}

interface Options {
  startIndex: number;
  cardWidth: number;
  /** Where the rows rest. */
  startX: number;
  resultCount: number;
  /** Also tells of a change that no swipe made. */
  onIndexChanged(index: number, isSwipe: boolean): void;
  onOverlayIndexChanged(index: number): void;
}

/**
 * Moves the two rows of cards. The upper one shows a finished swipe while the lower one is dealt anew around the
 * new card, so that no visible card is replaced while it moves.
 */
export function useCarouselMotion({
  startIndex,
  cardWidth,
  startX,
  resultCount,
  onIndexChanged,
  onOverlayIndexChanged,
}: Options) {
  const activeIndex = useSharedValue(startIndex);
  const overlayActiveIndex = useSharedValue(startIndex);
  const x = useSharedValue(startX);
  const overlayOffsetX = useSharedValue(0);
  const listOpacity = useSharedValue(1);
  const overlayOpacity = useSharedValue(0);
  const touchX = useSharedValue(0);

  useEffect(() => {
    x.value = startX;
  }, [x, startX]);

  useAnimatedReaction(
    () => activeIndex.value,
    (index, previous) => {
      if (previous !== null && index !== previous) scheduleOnRN(onIndexChanged, index, false);
    },
  );
  useAnimatedReaction(
    () => overlayActiveIndex.value,
    (index, previous) => {
      if (previous !== null && index !== previous) scheduleOnRN(onOverlayIndexChanged, index);
    },
  );

  const swipe = useMemo(() => {
    const dealAnew = (index: number, target: number) => {
      'worklet';
      x.value = startX;
      overlayOffsetX.value = target - startX;
      listOpacity.value = withDelay(DEAL_MS, withTiming(1, { duration: 0 }));
      overlayOpacity.value = withDelay(
        DEAL_MS + OVERLAY_MS,
        withTiming(0, { duration: 0 }, (isFinished) => {
          if (!isFinished) return;
          overlayOffsetX.value = 0;
          overlayActiveIndex.value = index;
        }),
      );
    };
    return Gesture.Pan()
      .activeOffsetX([-DRAG_START, DRAG_START])
      .onBegin(({ absoluteX }) => {
        touchX.value = absoluteX;
      })
      .onStart(() => {
        for (const value of [overlayOpacity, listOpacity, x]) cancelAnimation(value);
        listOpacity.value = 1;
        overlayOpacity.value = 0;
        overlayOffsetX.value = 0;
        x.value = startX;
        overlayActiveIndex.value = activeIndex.value;
      })
      .onUpdate(({ translationX }) => {
        x.value = startX + translationX;
      })
      .onEnd(({ absoluteX }) => {
        // The gesture's own count leaves out the way until it began.
        const travel = absoluteX - touchX.value;
        const index = getIndexAfterSwipe(activeIndex.value, travel, resultCount);
        const hasChanged = index !== activeIndex.value;
        const target = hasChanged ? startX + Math.sign(travel) * cardWidth : startX;
        overlayOpacity.value = hasChanged ? 1 : 0;
        listOpacity.value = hasChanged ? 0 : 1;
        if (hasChanged) {
          // Before the change itself is noticed: only a swipe is reported to the map.
          scheduleOnRN(onIndexChanged, index, true);
          activeIndex.value = index;
        }
        x.value = withTiming(target, { duration: SLIDE_MS, easing: Easing.linear }, (isFinished) => {
          if (isFinished && hasChanged) dealAnew(index, target);
        });
      });
  }, [
    x,
    overlayOffsetX,
    listOpacity,
    overlayOpacity,
    touchX,
    activeIndex,
    overlayActiveIndex,
    startX,
    cardWidth,
    resultCount,
    onIndexChanged,
  ]);

  const list: RowMotion = { x, opacity: listOpacity };
  const overlay: RowMotion = { x, opacity: overlayOpacity, offsetX: overlayOffsetX };
  return { activeIndex, overlayActiveIndex, swipe, list, overlay };
}
