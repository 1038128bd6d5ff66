import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { List, type ListProps } from '../list/List';
import { readableColumn } from '../theme';
import { type BackgroundColors, TwoColorBackground } from './TwoColorBackground';
import { type BottomInset, type TopInset, useScrollableInsets } from './useScrollableInsets';

export interface FlatListScreenProps<Item> extends ListProps<Item>, BackgroundColors {
  topInset?: TopInset;
  bottomInset?: BottomInset;
  /** On wide screens cards stand two in a row; other rows stand in a readable column. */
  hasCards?: boolean;
}

/** A list that fills the screen. */
export function FlatListScreen<Item>({
  topColor = '$colors-baseWhite',
  bottomColor = '$colors-baseWhite',
  topInset = 'none',
  bottomInset = 'none',
  contentContainerStyle,
  hasCards = false,
  ...props
}: FlatListScreenProps<Item>) {
  const insetStyle = useScrollableInsets(topInset, bottomInset, contentContainerStyle);
  const { width } = useSafeAreaFrame();
  const margin = Math.max(0, (width - readableColumn.maxWidth) / 2);
  const isGrid = hasCards && margin > 0;
  // The list takes padding only.
  const contentStyle = isGrid ? insetStyle : [insetStyle, margin > 0 && { paddingHorizontal: margin }];
  return (
    <>
      <TwoColorBackground topColor={topColor} bottomColor={bottomColor} />
      <List contentContainerStyle={contentStyle} numColumns={isGrid ? 2 : 1} {...props} />
    </>
  );
}
