import type { SharedValue } from 'react-native-reanimated';
import { ResultsCarousel } from '@/map/carousel';
import { useCarouselResults } from '@/map/carousel/useCarouselResults';
import { useOnCarouselIndexChanged } from '@/map/carousel/useOnCarouselIndexChanged';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import type { ListedPlace } from '@/map/search/listedPlace';

interface Props {
  searchResults: ListedPlace[];
  bottomOffset: number;
  /** Heights of the results sheet, collapsed and open. */
  snapPoints: number[];
  searchListAnim: SharedValue<number>;
  viewportHeight: number;
}

/** The card of the selected place. */
export function SearchCarousel({
  searchResults,
  bottomOffset,
  snapPoints: [collapsed, open],
  searchListAnim,
  viewportHeight,
}: Props) {
  const results = useCarouselResults(searchResults);
  const { selectedResult } = useAppliedSearch();
  const selectResult = useOnCarouselIndexChanged();
  return (
    <ResultsCarousel
      results={results}
      selectedResult={selectedResult}
      onIndexChanged={selectResult}
      topOffset={open}
      bottomOffset={bottomOffset}
      viewportHeight={viewportHeight}
      parallelAnim={searchListAnim}
      parallelAnimStartY={collapsed}
    />
  );
}
