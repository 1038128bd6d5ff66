import { useMountEffect, View } from '@/components';
import { CarouselCardContext } from '@/map/carousel';
import { MapEventContextProvider } from '@/map/contexts/MapEventContext';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { CenteredLoadingDots } from '@/map/view';
import { useAppStoreReview } from '@/navigation/appReview/useAppStoreReview';
import { useHeaderHidden } from '@/navigation/headers';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { useCarouselCardRenderer } from '../campground/card/useCarouselCardRenderer';
import { SearchTopBar } from './controls/SearchTopBar';
import { useCampgroundSearchResults } from './results/useCampgroundSearchResults';
import { SearchMapArea } from './SearchMapArea';
import { selectIsSearching, useFirstSearch } from './useFirstSearch';
import { useSearchFocus } from './useSearchFocus';

function LoadingDots() {
  return useAppSelector(selectIsSearching) && <CenteredLoadingDots />;
}

/** A map of places under a search bar, and a sheet with the same places as a list. */
export function Search() {
  const dispatch = useAppDispatch();
  const { increment } = useAppStoreReview();
  const renderCard = useCarouselCardRenderer();
  const results = useCampgroundSearchResults(useFirstSearch());
  useHeaderHidden();
  useSearchFocus();
  useMountEffect(() => {
    increment('mapScreenVisitedCount');
    // The user has not moved this map yet.
    dispatch(updateAppliedSearch({ canSearchRegion: false }, 'search_tab'));
  });

  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite">
      <SearchTopBar searchListRef={results.searchListRef} />
      <CarouselCardContext value={renderCard}>
        <MapEventContextProvider>
          <SearchMapArea {...results} />
        </MapEventContextProvider>
        <YourOfflineIndicator />
      </CarouselCardContext>
      <LoadingDots />
    </View.Column>
  );
}
