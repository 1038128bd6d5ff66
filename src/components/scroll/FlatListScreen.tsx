import { List, type ListProps } from '../list/List';
import { type BackgroundColors, TwoColorBackground } from './TwoColorBackground';
import { type BottomInset, type TopInset, useScrollableInsets } from './useScrollableInsets';

export interface FlatListScreenProps<Item> extends ListProps<Item>, BackgroundColors {
  topInset?: TopInset;
  bottomInset?: BottomInset;
}

/** A list that fills the screen. */
export function FlatListScreen<Item>({
  topColor = '$colors-baseWhite',
  bottomColor = '$colors-baseWhite',
  topInset = 'none',
  bottomInset = 'none',
  contentContainerStyle,
  ...props
}: FlatListScreenProps<Item>) {
  const contentStyle = useScrollableInsets(topInset, bottomInset, contentContainerStyle);
  return (
    <>
      <TwoColorBackground topColor={topColor} bottomColor={bottomColor} />
      <List contentContainerStyle={contentStyle} {...props} />
    </>
  );
}
