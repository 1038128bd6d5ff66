import { Fragment, type ReactNode } from 'react';
import { Button } from '../button';
import { Text } from '../text';
import { FetchPlaceholder, type FetchPlaceholderProps } from './FetchPlaceholder';

export interface ListSectionProps<Item> extends Omit<FetchPlaceholderProps, 'isInline'> {
  data: Item[];
  renderItem(item: Item, index: number): ReactNode;
  /** How many rows the section shows at most. */
  max?: number;
  /** The way to the whole list. */
  more?: { label: string; eventID: string; onPress(): void };
}

/** The first rows of a list inside a scrolling page. They are all drawn: a long list belongs into `PagedList`. */
export function ListSection<Item extends { id?: unknown }>({
  data,
  renderItem,
  max = 12,
  more,
  ...placeholder
}: ListSectionProps<Item>) {
  if (data.length === 0) return <FetchPlaceholder {...placeholder} isInline />;
  return (
    <>
      {data.slice(0, max).map((item, index) => (
        <Fragment key={String(item.id ?? index)}>{renderItem(item, index)}</Fragment>
      ))}
      {more && (
        <Button.Outline fullWidth eventID={more.eventID} onPress={more.onPress}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">{more.label}</Text.CtaButton>
        </Button.Outline>
      )}
    </>
  );
}
