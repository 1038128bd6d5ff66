import { Icon, ScaledStyleSheet, View } from '@/components';
import { AutocompleteSelect } from '@/components/form/fields/AutocompleteSelect';
import { type PickedPlace, useSearchNavOnSelect } from '@/map/autocomplete';
import { isNearMe } from '@/map/autocomplete/types';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { addRecentSearch } from '@/map/search/searchConfigSlice';
import type { AutocompleteResult } from '@/map/search/types';
import { useFilterCount } from '@/map/search/useFilterCount';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { usePostWaypoint } from '../../hooks/usePostWaypoint';
import type { TripMode } from '../../state/tripUISlice';
import type { TripPlace } from '../../types';

const titles: Partial<Record<TripMode, string>> = { addStop: 'Add a Stop', replaceStop: 'Replace Stop' };

/** There is nothing to search for at an address or in a city: they are stops themselves. */
const isStop = (place: PickedPlace): place is AutocompleteResult =>
  !isNearMe(place) && place.type === 'place' && ['address', 'city'].includes(place.placeType ?? '');

/** Asks for a place to search around, or to stop at. */
export function TripSearchField({ activeMode }: { activeMode?: TripMode }) {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const { query } = useAppliedSearch();
  const filterCount = useFilterCount();
  const postWaypoint = usePostWaypoint();
  const pick = useSearchNavOnSelect({
    customBehaviorCb(place, search) {
      if (!isStop(place)) return search(place);
      dispatch(addRecentSearch(place));
      return postWaypoint(place as TripPlace);
    },
  });
  return (
    <View.Row alignItems="center" gap="mediumSmall">
      <AutocompleteSelect
        id="search"
        endpoint="unified"
        icon="search"
        headerTitle={titles[activeMode ?? 'summary'] ?? 'Find a Campground'}
        placeholder="Address, campground, city, etc."
        displayValues={['query']}
        value={query ? { query } : undefined}
        onSelect={pick}
        includeAddresses
        showNearMe
        containerStyle={styles.field}
      />
      <Icon
        icon="filter"
        size="medium"
        tintColor={filterCount > 0 ? '$colors-interactionActive' : '$colors-baseBrown'}
        eventID="search_filters_trips"
        testID="search_filters_trips"
        accessibilityLabel="Filters"
        onPress={() =>
          navigation.navigate('NativeStack', {
            screen: 'SearchFilters',
            params: { showDriveTimeFilter: false },
          })
        }
      />
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({ field: { flex: 1 } });
