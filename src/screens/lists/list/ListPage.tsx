import { useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { standardsParser, Text, useComponentDimensions, View } from '@/components';
import type { DraggableListRef } from '@/components/draggableList';
import { type ListRef, PagedList } from '@/components/list';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import type { JoinedListItem } from '@/store/models/selectors';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { ListItem } from '../items/ListItem';
import { isRemoved } from '../items/listItemsReducer';
import { useListItems } from '../items/useListItems';
import { useList } from '../ListScreenContext';
import { ListHeading } from './ListHeading';
import { ListMapView } from './ListMapView';
import { ListModeFooter } from './ListModeFooter';
import { ListOptions } from './ListOptions';
import { toggleListOptions } from './toggleListOptions';
import { useListLoads } from './useListLoads';
import { useListPanel } from './useListPanel';
import { useListPlaces } from './useListPlaces';

const noItems: JoinedListItem[] = [];

export function ListPage() {
  const { listId, editedItem } = useRouteParams<'List'>();
  const { id, title, authorId, meta } = useList();
  const isOwner = useIsCurrentUser(authorId);
  const { list, items } = useListLoads(listId, id !== undefined);
  const [rows, change] = useListItems(meta?.listItems ?? noItems);
  const shownRows = useMemo(() => rows.filter((item) => !isRemoved(item)), [rows]);
  const { places, bounds } = useListPlaces(listId, rows);

  useEffect(() => {
    if (!editedItem) return;
    change({ type: 'UPDATE', payload: { draftListItemId: editedItem.id, note: editedItem.note } });
  }, [change, editedItem]);

  const rowsList = useRef<ListRef<JoinedListItem>>(null);
  const options = useRef<DraggableListRef>(null);
  const [viewport, onLayout] = useComponentDimensions();
  const [footer, onFooterLayout] = useComponentDimensions();
  const panel = useListPanel(() => rowsList.current?.scrollToOffset({ offset: 0, animated: false }));
  const [onScroll, , onTitleLayout] = useAnimatedHeader({
    title: title ?? undefined,
    leftBack: true,
    rightIcon: isOwner ? { icon: 'more', onPress: () => toggleListOptions(options.current) } : undefined,
  });

  const renderItem = useCallback(
    ({ item }: { item: JoinedListItem }) => (
      <ListItem
        listItem={item}
        footerHeight={footer.height}
        onCreateListItem={change}
        onDeleteListItem={change}
      />
    ),
    [change, footer.height],
  );
  const isLoaded = items.state !== 'unasked' && items.state !== 'loading' && items.state !== 'failed';
  const map = { places, bounds, title, footerHeight: footer.height, viewportHeight: viewport.height };
  return (
    <View style={styles.screen} onLayout={onLayout}>
      {/* Places that arrive late are framed as those that were there. */}
      <Animated.View aria-hidden={!panel.isMap} style={[StyleSheet.absoluteFill, panel.mapStyle]}>
        <ListMapView key={String(bounds !== undefined)} {...map} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.panel, panel.panelStyle]}>
        <PagedList
          ref={rowsList}
          testID="list_rows"
          topInset="header"
          contentContainerStyle={{ paddingBottom: footer.height + standardsParser('mediumLarge') }}
          data={shownRows}
          fetched={id ? items : list}
          hasNextPage={false}
          failureText="The list couldn’t be loaded."
          empty={
            <Text.Body textAlign="center">
              {id ? 'There is nothing in this list yet.' : 'This list is no longer there.'}
            </Text.Body>
          }
          renderItem={renderItem}
          onScroll={onScroll}
          ListHeaderComponent={
            id ? (
              <ListHeading
                count={isLoaded || shownRows.length > 0 ? shownRows.length : undefined}
                isOwner={isOwner}
                onTitleLayout={onTitleLayout}
              />
            ) : null
          }
        />
      </Animated.View>
      {id && <ListModeFooter isMap={panel.isMap} onToggle={panel.toggle} onLayout={onFooterLayout} />}
      {viewport.height > 0 && (
        <ListOptions
          drawer={options}
          bounds={bounds}
          viewportHeight={viewport.height}
          footerHeight={footer.height}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  panel: { backgroundColor: 'white' },
});
