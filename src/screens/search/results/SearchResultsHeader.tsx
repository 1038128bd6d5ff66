import pluralize from 'pluralize';
import { memo } from 'react';
import { ActionButton, EventedTouchableOpacity, ScaledStyleSheet, Spinner, Text, View } from '@/components';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { selectIsSearching } from '../useFirstSearch';

interface Props {
  snapPointIndex: number;
  searchResultsCount: number | null;
  /** Opens the choice of sort options. */
  showSortOptions(): void;
  /** Without results: whether to say so. */
  showHeader: boolean;
  hasSearchFailed: boolean;
  /** Opens the sheet, or closes it. */
  toggle(): void;
}

type StatusProps = Pick<Props, 'searchResultsCount' | 'hasSearchFailed' | 'toggle'> & { isOpen: boolean };

function getStatus({ searchResultsCount: count, hasSearchFailed, isOpen }: Omit<StatusProps, 'toggle'>) {
  // The open list says itself why it is empty.
  if (isOpen && !count) return '';
  if (count === null) return hasSearchFailed ? 'Places Not Loaded' : '';
  return pluralize('Result', count, true);
}

/** What the search has found. A press does what a drag does. */
function Status({ toggle, ...status }: StatusProps) {
  const isLoading = useAppSelector(selectIsSearching);
  const text = getStatus(status);
  if (isLoading) return <Spinner color="$colors-interactionPrimary" />;
  if (!text) return null;
  return (
    <EventedTouchableOpacity
      id="search_results_toggle"
      aria-expanded={status.isOpen}
      onPress={toggle}
      style={status.isOpen ? styles.status : styles.wideStatus}
    >
      <Text.BodySmallSemiBold fontColor={status.isOpen ? undefined : '$colors-interactionPrimary'}>
        {text}
      </Text.BodySmallSemiBold>
    </EventedTouchableOpacity>
  );
}

function SortButton({ showSortOptions }: Pick<Props, 'showSortOptions'>) {
  const { sort = 'recommended' } = useAppliedSearch();
  const color = sort === 'recommended' ? '$colors-baseBrown' : '$colors-interactionActive';
  return (
    <ActionButton
      id="sort"
      eventID="sort_options"
      icon="sort"
      size="mediumLarge"
      label="Sort"
      tintColor={color}
      fontColor={color}
      onPress={showSortOptions}
    />
  );
}

/** What the collapsed sheet shows: how many places were found. */
export const SearchResultsHeader = memo(function SearchResultsHeader({
  snapPointIndex,
  searchResultsCount,
  showSortOptions,
  showHeader,
  hasSearchFailed,
  toggle,
}: Props) {
  const isOpen = snapPointIndex === 1;
  const isOfflineMode = useAppSelector(selectIsOfflineMode);
  const status = <Status {...{ searchResultsCount, hasSearchFailed, toggle, isOpen }} />;
  return (
    <View.Column alignSelf="stretch" paddingBottom={!isOpen && isOfflineMode ? 'medium' : undefined}>
      {searchResultsCount ? (
        <>
          <View.Row
            alignItems="center"
            justifyContent={isOpen ? 'space-between' : 'center'}
            paddingHorizontal="mediumLarge"
            style={styles.row}
          >
            {status}
            {isOpen && <SortButton showSortOptions={showSortOptions} />}
          </View.Row>
          <View.Divider />
        </>
      ) : (
        <View.Row justifyContent="center" alignItems="center" style={styles.empty}>
          {showHeader && status}
        </View.Row>
      )}
    </View.Column>
  );
});

// Always as high: another height would move the sheet back while it opens.
const styles = ScaledStyleSheet.create({
  row: { height: '24@vs' },
  status: { height: '100%', justifyContent: 'center' },
  wideStatus: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  empty: { height: '24@vs', marginBottom: '@hairline' },
});
