import { FlatList, type FlatListProps } from 'react-native';
import { type BackgroundColors, TwoColorBackground } from './TwoColorBackground';
import { type BottomInset, type TopInset, useScrollableInsets } from './useScrollableInsets';

export interface FlatListScreenProps<Item> extends FlatListProps<Item>, BackgroundColors {
  topInset?: TopInset;
  bottomInset?: BottomInset;
}

const getId = (item: unknown) => String((item as { id: string | number }).id);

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
      <FlatList
        keyExtractor={getId}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={contentStyle}
        {...props}
      />
    </>
  );
}
