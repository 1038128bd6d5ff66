import { isWeb } from '@/utils/platform';

/**
 * For views that are drawn but can't be seen: keeps the keyboard and screen readers away. A browser would scroll the
 * screen to reach a focused control beyond its edge.
 */
export const outOfReach = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
  ...(isWeb && { inert: true }),
} as const;
