import { useIsFocused } from '@react-navigation/native';
import { memo, type ReactElement, type ReactNode, useState } from 'react';
import { RefreshControl } from '@/platform/refreshControl';
import { isWeb } from '@/utils/platform';
import { FetchPlaceholder, LoadingRing } from '../fetched/FetchPlaceholder';
import { LoadFailureLine } from '../fetched/LoadFailure';
import type { Fetched } from '../fetched/useFetched';
import { useInsets } from '../hooks';
import { FlatListScreen, type FlatListScreenProps } from '../scroll/FlatListScreen';
import { colorParser } from '../theme';
import { View } from '../view';

type Replaced = 'data' | 'refreshControl' | 'onEndReached' | 'ListEmptyComponent' | 'ListFooterComponent';

export interface PagedListProps<Item> extends Omit<FlatListScreenProps<Item>, Replaced> {
  data: Item[];
  /** Where the rows come from, by `useFetched`. */
  fetched: Fetched;
  /** Shown in place of the rows when there are none. */
  empty: ReactElement;
  /** Stands below the last row. */
  footer?: ReactNode;
  /** In the place of the ring while there are no rows yet. */
  whileLoading?: ReactNode;
  failureText?: string;
  /** False where the screen knows better than the store that all rows are there. */
  hasNextPage?: boolean;
}

const keepNoPlace = { disabled: true };

function Pages<Item>({
  data,
  fetched,
  empty,
  footer,
  whileLoading,
  failureText,
  hasNextPage = true,
  topInset,
  ...props
}: PagedListProps<Item>) {
  const { header, top } = useInsets();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { state, load } = fetched;
  const canLoadMore = hasNextPage && fetched.hasNextPage;

  const refresh = async () => {
    setIsRefreshing(true);
    await fetched.refresh();
    setIsRefreshing(false);
  };
  // What failed waits for a press: near the end of the list it would be asked for again and again.
  const loadMore = () => {
    if (canLoadMore && state !== 'failed') load();
  };
  const isLoadingMore = state === 'loading' && canLoadMore && !isRefreshing;
  return (
    <FlatListScreen
      onEndReachedThreshold={0.5}
      // The newest row stands first. Keeping the others in place would hide it.
      maintainVisibleContentPosition={keepNoPlace}
      {...props}
      topInset={topInset}
      data={data}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={refresh}
          tintColor={colorParser('$colors-baseGray')}
          progressViewOffset={topInset === 'header' ? header : topInset === 'top' ? top : 0}
        />
      }
      onEndReached={loadMore}
      ListEmptyComponent={
        <View.Column padding="mediumLarge">
          <FetchPlaceholder {...{ fetched, empty, whileLoading, failureText }} />
        </View.Column>
      }
      ListFooterComponent={
        <>
          {data.length > 0 && isLoadingMore && <LoadingRing />}
          {data.length > 0 && state === 'failed' && <LoadFailureLine text={failureText} onRetry={load} />}
          {footer}
        </>
      }
    />
  );
}

/**
 * A browser gives a covered screen no size. A list that is laid out again then loses its place, and finds no room for
 * the next rows.
 */
const Resting = memo(
  ({ children }: { isCovered: boolean; children: ReactNode }) => children,
  (_, { isCovered }) => isCovered,
);

/** A list that fills the screen, loads its next page near its end and its first one again when it is pulled. */
export function PagedList<Item>(props: PagedListProps<Item>) {
  const isCovered = !useIsFocused() && isWeb;
  return (
    <Resting isCovered={isCovered}>
      <Pages {...props} />
    </Resting>
  );
}
