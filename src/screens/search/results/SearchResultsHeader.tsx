import pluralize from 'pluralize';
import { memo } from 'react';
import { ActivityIndicator } from 'react-native';
import { ActionButton, colorParser, ScaledStyleSheet, Text, View } from '@/components';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { selectIsLoadingCampgroundSearchResults } from '@/store/requests/requestsSelectors';

interface Props {
  snapPointIndex: number;
  searchResultsCount: number | null;
  /** Opens the choice of sort options. */
  showSortOptions(): void;
  /** Without results: whether to say so. */
  showHeader: boolean;
}

function Status({ count, isOpen }: { count: number | null; isOpen: boolean }) {
  if (useAppSelector(selectIsLoadingCampgroundSearchResults))
    return <ActivityIndicator size="small" color={colorParser('$colors-interactionPrimary')} />;
  return (
    <Text.BodySmallSemiBold fontColor={isOpen ? undefined : '$colors-interactionPrimary'}>
      {count === null ? '' : pluralize('Result', count, true)}
    </Text.BodySmallSemiBold>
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
}: Props) {
  const isOpen = snapPointIndex === 1;
  const isOfflineMode = useAppSelector(selectIsOfflineMode);
  const status = <Status count={searchResultsCount} isOpen={isOpen} />;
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
  empty: { height: '24@vs', marginBottom: '@hairline' },
});
