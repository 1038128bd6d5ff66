import type { ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { List, type ListProps } from '../list/List';
import { FrameWidth, useColumn } from './column';
import { type BackgroundColors, TwoColorBackground } from './TwoColorBackground';
import { type BottomInset, type TopInset, useScrollableInsets } from './useScrollableInsets';

export interface FlatListScreenProps<Item> extends ListProps<Item>, BackgroundColors {
  topInset?: TopInset;
  bottomInset?: BottomInset;
  /** Cards stand two in a row on wide screens, where other rows stand in a readable column. */
  hasCards?: boolean;
  /** For pages of pictures. */
  fullWidth?: boolean;
}

/** A list that fills the screen. */
export function FlatListScreen<Item>({
  topColor = '$colors-baseWhite',
  bottomColor = '$colors-baseWhite',
  topInset = 'none',
  bottomInset = 'none',
  contentContainerStyle,
  hasCards = false,
  fullWidth = false,
  renderItem,
  ...props
}: FlatListScreenProps<Item>) {
  const insetStyle = useScrollableInsets(topInset, bottomInset, contentContainerStyle);
  const frame = useSafeAreaFrame();
  const column = useColumn();
  const { width, margin } = fullWidth ? { width: frame.width, margin: 0 } : column;
  // The list takes nothing but padding.
  const padding = Number(StyleSheet.flatten(contentContainerStyle)?.paddingHorizontal ?? 0);
  const columns = hasCards && margin > 0 ? 2 : 1;
  const itemWidth = hasCards ? (frame.width - 2 * padding) / columns : width;
  const renderInWidth = useCallback(
    (info: ListRenderItemInfo<Item>) => <FrameWidth width={itemWidth}>{renderItem?.(info)}</FrameWidth>,
    [renderItem, itemWidth],
  );
  const sides = !hasCards && margin > 0 && { paddingHorizontal: margin + padding };
  return (
    <>
      <TwoColorBackground topColor={topColor} bottomColor={bottomColor} />
      <List
        contentContainerStyle={[insetStyle, sides]}
        numColumns={columns}
        renderItem={renderInWidth}
        {...props}
      />
    </>
  );
}
