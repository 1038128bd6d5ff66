import { useInsetsPadding, View } from '@/components';
import { AutocompleteSelect } from '@/components/form/fields/AutocompleteSelect';
import { useSearchNavOnSelect } from '@/map/autocomplete';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';

/** Names the place that the Search tab's search is about. */
export function SearchScreen() {
  const { top } = useInsetsPadding();
  const { query } = useAppliedSearch();
  const searchPlace = useSearchNavOnSelect();
  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite" style={{ paddingTop: top }}>
      <View.Column marginHorizontal="medium">
        <AutocompleteSelect
          id="search"
          icon="search"
          headerTitle="Search"
          placeholder="Where to?"
          displayValues={['query']}
          value={query ? { query } : undefined}
          onSelect={searchPlace}
          showNearMe
          offlineGuarded
        />
      </View.Column>
    </View.Column>
  );
}
