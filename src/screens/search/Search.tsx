import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMountEffect, View } from '@/components';
import { CarouselCardContext } from '@/map/carousel';
import { MapEventContextProvider } from '@/map/contexts/MapEventContext';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { CenteredLoadingDots } from '@/map/view';
import { useAppStoreReview } from '@/navigation/appReview/useAppStoreReview';
import { useHeaderHidden } from '@/navigation/headers';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { getReconnectWork } from '@/store/hooks';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { useCarouselCardRenderer } from '../campground/card/useCarouselCardRenderer';
import { useFieldReportCheck } from '../field-report/useFieldReportCheck';
import { SearchTopBar } from './controls/SearchTopBar';
import { useCampgroundSearchResults } from './results/useCampgroundSearchResults';
import { SearchMapArea } from './SearchMapArea';
import { selectIsSearching, useFirstSearch } from './useFirstSearch';

/** What each return to the Search screen sets off. */
function useSearchFocus() {
  const dispatch = useAppDispatch();
  const { checkAtCampground } = useFieldReportCheck();

  useFocusEffect(
    useCallback(() => {
      const refreshDb = getReconnectWork()?.refreshDb;
      if (refreshDb) dispatch(refreshDb(true));
      dispatch(updateUI({ displayedMapKey: 'search_tab' }));
    }, [dispatch]),
  );
  useFocusEffect(useCallback(() => void checkAtCampground(), [checkAtCampground]));
}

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
