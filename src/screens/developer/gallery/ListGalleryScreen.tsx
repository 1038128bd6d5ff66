/*
 * Simulates a paged fetch over sixty rows in memory and shows it through PagedList and ListSection
 * at once. Both get the same fetched object and rows, so a button that sets the state, or a load
 * that changes the count, alters both together. The rows on show are the first ones of allRows,
 * which leaves the count as the only record of what has been loaded.
 */
import { useState } from 'react';
import { Button, type Fetched, ListSection, Text, View } from '@/components';
import { PagedList } from '@/components/list';
import { useAnimatedHeader } from '@/navigation/headers';

const states: Fetched['state'][] = ['loading', 'loaded', 'failed', 'missing'];
const allRows = Array.from({ length: 60 }, (_, id) => ({ id, name: `Row ${id + 1}` }));
const PAGE_MS = 800;
const pageSize = 20;

const wait = () => new Promise((resolve) => setTimeout(resolve, PAGE_MS));

/** A source whose state the buttons set. */
function useSampleSource() {
  const [state, setState] = useState<Fetched['state']>('loaded');
  const [count, setCount] = useState(0);
  // Takes the total to reach, not the number to add, which lets refresh use it to shrink the list
  // back to one page.
  const loadTo = async (next: number) => {
    setState('loading');
    await wait();
    setCount(next);
    setState('loaded');
  };
  const fetched: Fetched = {
    state,
    // Counts on from the current render: 20, 40, then 60, where hasNextPage turns false. It is
    // false at 0 as well, so an empty list announces no further page. The promise is dropped here,
    // whereas refresh returns it for its caller to wait on.
    load: () => void loadTo(count + pageSize),
    refresh: () => loadTo(pageSize),
    hasNextPage: count > 0 && count < allRows.length,
  };
  return { fetched, rows: allRows.slice(0, count), setState, setCount };
}

const renderRow = ({ name }: (typeof allRows)[number]) => (
  <View.Column key={name} paddingVertical="mediumSmall" marginHorizontal="medium">
    <Text.Body textAlign="left">{name}</Text.Body>
  </View.Column>
);

/** A list in pages, and the section of a page, in every state that a fetch can have. */
export function ListGalleryScreen() {
  const [onScroll] = useAnimatedHeader({ title: 'Fetched Lists', leftBack: true });
  const { fetched, rows, setState, setCount } = useSampleSource();
  // The label is also the key and the end of the id, so labels in the row must differ. When the
  // last button switches between 'with rows' and 'without rows', its key changes and React mounts
  // it anew.
  const choose = (label: string, onPress: () => void) => (
    <Button.Outline key={label} id={`gallery_${label}`} onPress={onPress}>
      <Text.CtaButton fontColor="$colors-interactionPrimary">{label}</Text.CtaButton>
    </Button.Outline>
  );
  const empty = <Text.Body textAlign="center">There is nothing here yet.</Text.Body>;
  return (
    <PagedList
      data={rows}
      fetched={fetched}
      empty={empty}
      topInset="header"
      bottomInset="bottom"
      onScroll={onScroll}
      ItemSeparatorComponent={View.Divider}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={
        <View.Column padding="medium" gap="medium">
          <View.Row gap="base" style={{ flexWrap: 'wrap' }}>
            {states.map((state) => choose(state, () => setState(state)))}
            {choose(rows.length ? 'without rows' : 'with rows', () => setCount(rows.length ? 0 : pageSize))}
          </View.Row>
          <Text.Title textAlign="left">As a section</Text.Title>
          <ListSection
            data={rows}
            max={2}
            fetched={fetched}
            empty={empty}
            renderItem={renderRow}
            more={{ label: 'View All', eventID: 'gallery_more', onPress: () => undefined }}
          />
          <Text.Title textAlign="left">As a screen</Text.Title>
        </View.Column>
      }
    />
  );
}
