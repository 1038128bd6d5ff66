import { ScaledStyleSheet } from '../theme';
import { View } from '../view';
import { GrabHandle } from './GrabHandle';
import type { DraggableFlatListProps } from './types';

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
