import { Gesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';

/** Fingers are never quite still; a clearly vertical move is left to the page. */
const SIDEWAYS = 3;
const VERTICAL = 12;

/** The drag of one thumb; `drag` runs on the UI thread with the place that the finger asks for. */
export const makeThumbPan = (
  position: SharedValue<number>,
  offsetX: SharedValue<number>,
  sliderWidthRange: number,
  drag: (wanted: number, isOver: boolean) => void,
) =>
  Gesture.Pan()
    .activeOffsetX([-SIDEWAYS, SIDEWAYS])
    .failOffsetY([-VERTICAL, VERTICAL])
    .shouldCancelWhenOutside(false)
    .onBegin((event) => {
      // Counted from the touch: a translation leaves out the way to the first recognised movement.
      offsetX.value = Math.min(position.value, sliderWidthRange) - event.absoluteX;
    })
    .onUpdate((event) => drag(offsetX.value + event.absoluteX, false))
    .onEnd((event) => drag(offsetX.value + event.absoluteX, true));
