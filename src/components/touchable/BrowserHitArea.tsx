import { type Insets, View } from 'react-native';

/** Browsers know no hit slop: this unseen layer reaches beyond the control and takes the touch for it. */
export function BrowserHitArea({ hitSlop }: { hitSlop: Insets | number }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;
  return (
    <View
      aria-hidden
      style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }}
    />
  );
}
