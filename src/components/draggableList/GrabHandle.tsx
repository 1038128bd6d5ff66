import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import { isWeb } from '@/utils/platform';
import { markAsButton } from '../touchable/webRole';
import { View } from '../view';

/** The drawer's grab bar. Keyboard and screen reader move the drawer through it; fingers use the whole header. */
export function GrabHandle({ onToggle }: { onToggle?(): void }) {
  if (!onToggle) return <View.Handle />;
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    onToggle();
  };
  const platformProps = isWeb
    ? { setRef: markAsButton, tabIndex: 0, onKeyDown }
    : { accessible: true, accessibilityRole: 'button', onAccessibilityTap: onToggle };
  return (
    <View {...(platformProps as ViewProps)} accessibilityLabel="Open or close the drawer">
      <View.Handle />
    </View>
  );
}
