import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

export type ListRef<Item> = FlashListRef<Item>;

export interface ListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<ListRef<Item>>;
}

const getId = (item: unknown, index: number) => String((item as { id?: unknown })?.id ?? index);

/**
 * The list of the app. It redraws only rows whose item changed, for as long as `renderItem` stays the same function;
 * what else rows depend on goes into `extraData`.
 */
export function List<Item>(props: ListProps<Item>) {
  return (
    <FlashList
      keyExtractor={getId}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      {...props}
    />
  );
}
