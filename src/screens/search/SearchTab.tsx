import { SearchMapProvider } from '@/map/contexts/SearchMapContext';
import { SearchStack } from './SearchStack';

/** All screens of the tab share one search. */
export default function SearchTab() {
  return (
    <SearchMapProvider mapKey="search_tab">
      <SearchStack />
    </SearchMapProvider>
  );
}
