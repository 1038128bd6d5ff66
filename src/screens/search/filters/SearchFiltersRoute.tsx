import { SearchMapProvider } from '@/map/contexts/SearchMapContext';
import { useAppSelector } from '@/store/react';
import { selectDisplayedMapKey } from '@/store/ui/uiSelectors';
import { SearchFiltersScreen } from './SearchFiltersScreen';

/** The filters of whichever map the user came from. */
export function SearchFiltersRoute() {
  return (
    <SearchMapProvider mapKey={useAppSelector(selectDisplayedMapKey)}>
      <SearchFiltersScreen />
    </SearchMapProvider>
  );
}
