import type { GestureResponderEvent } from 'react-native';
import { isWeb } from '@/utils/platform';

const longestPressPixels = 10;

let start: { x: number; y: number } | undefined;
let lastControl: unknown;

if (isWeb && typeof document !== 'undefined') {
  document.addEventListener(
    'pointerdown',
    ({ clientX, clientY }) => {
      start = { x: clientX, y: clientY };
    },
    { capture: true, passive: true },
  );
}

/**
 * A browser reports a click also after a drag that took the control along, as when a row is used to pull up its
 * drawer. Only a press that stayed in its place counts. Nor does the second half of a double click whose first half
 * opened the screen that now lies under the pointer: "Next" would press that screen's "Save" as well.
 */
export function ignoreDrags(handler: (() => void) | undefined) {
  if (!isWeb || !handler) return handler;
  return (event?: GestureResponderEvent) => {
    const click = event?.nativeEvent as unknown as MouseEvent | undefined;
    const isPointerClick = Boolean(click?.detail);
    if (isPointerClick && click && start) {
      const distance = Math.hypot(click.clientX - start.x, click.clientY - start.y);
      if (distance > longestPressPixels) return;
    }
    const isOtherControl = lastControl !== event?.currentTarget;
    lastControl = event?.currentTarget;
    if (isOtherControl && (click?.detail ?? 0) > 1) return;
    handler();
  };
}
