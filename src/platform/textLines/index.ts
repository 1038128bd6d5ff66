import { useLayoutEffect, useRef } from 'react';
import type { TextProps } from 'react-native';
import type { UseLineCount } from './types';

function countLines(element: HTMLElement) {
  // Lists lay their rows out anew behind another screen, where a text has no room and one word to a line.
  if (element.offsetWidth === 0) return 0;
  const { lineHeight, fontSize } = getComputedStyle(element);
  const height = Number.parseFloat(lineHeight) || 1.2 * Number.parseFloat(fontSize);
  return Math.round(element.offsetHeight / height) || 0;
}

/** Browsers have no such event. Counting before the first frame keeps a long text from showing whole for a moment. */
export const useLineCount: UseLineCount = (onCount) => {
  const ref = useRef<HTMLElement>(null);
  const count = () => ref.current && onCount?.(countLines(ref.current));
  // biome-ignore lint/correctness/useExhaustiveDependencies: later changes come through the layout event
  useLayoutEffect(() => void count(), []);
  return { ref, ...(onCount && { onLayout: count }) } as unknown as TextProps;
};
