import { withDelay, withSpring } from 'react-native-reanimated';

const STAGGER_MS = 350;

/** Rows come one after the other, and what follows them after the last. */
export const unfold = (index: number) =>
  withDelay(index * STAGGER_MS, withSpring(1, { overshootClamping: true }));
