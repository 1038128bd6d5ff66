import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import { isWeb } from '@/utils/platform';
import { ScaledStyleSheet } from '../theme';
import { markAsButton } from '../touchable/webRole';
import { View } from '../view';
import type { DraggableFlatListProps } from './types';

/** The drawer's grab bar. Keyboard and screen reader move the drawer through it; fingers use the whole header. */
function GrabHandle({ onToggle }: { onToggle?(): void }) {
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

interface Props extends Pick<DraggableFlatListProps<unknown>, 'renderHeader' | 'onListHeaderLayout'> {
  onToggle?(): void;
}

export function DraggableListHeader({ renderHeader, onListHeaderLayout, onToggle }: Props) {
  return (
    <View.Column onLayout={onListHeaderLayout}>
      <View style={styles.block}>
        <GrabHandle onToggle={onToggle} />
        {renderHeader?.()}
      </View>
      <View.Divider backgroundColor="$colors-baseTint" />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  block: {
    backgroundColor: '$colors-baseWhite',
    borderTopLeftRadius: '@borderRadiusMedium',
    borderTopRightRadius: '@borderRadiusMedium',
    alignItems: 'center',
    paddingTop: '@small',
    marginBottom: '@mediumSmall',
  },
});
