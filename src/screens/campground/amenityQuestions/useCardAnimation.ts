import { useRef } from 'react';
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SHOW_ANSWER_MS = 100;
const PAUSE_MS = 250;
const LEAVE_MS = 500;
const LIFT = 500;

/**
 * Shows an answer, then sends the front card up and away. `gone` counts the cards that have left, so each card
 * knows its own place from it, and none flashes when the next one takes the front.
 */
export function useCardAnimation(onCardGone: () => void) {
  const gone = useSharedValue(0);
  const indicatorOpacity = useSharedValue(0);
  const isRunning = useRef(false);

  const end = () => {
    isRunning.current = false;
    onCardGone();
  };
  /** One answer a card: gives false while a card is still leaving. */
  const start = (index: number) => {
    if (isRunning.current) return false;
    isRunning.current = true;
    indicatorOpacity.value = withTiming(1, { duration: SHOW_ANSWER_MS });
    gone.value = withDelay(
      SHOW_ANSWER_MS + PAUSE_MS,
      withTiming(index + 1, { duration: LEAVE_MS }, (isDone) => {
        if (!isDone) return;
        indicatorOpacity.value = 0;
        scheduleOnRN(end);
      }),
    );
    return true;
  };
  const indicatorStyle = useAnimatedStyle(() => ({ opacity: indicatorOpacity.value }));
  return { gone, start, indicatorStyle };
}

/** A card fades in behind the one that leaves, and leaves in its turn. */
export const useCardStyle = (gone: SharedValue<number>, index: number) =>
  useAnimatedStyle(() => {
    const progress = gone.value - index;
    return { opacity: 1 - Math.abs(progress), transform: [{ translateY: -LIFT * Math.max(progress, 0) }] };
  });
