import { useMemo } from 'react';
import type { AutocompleteScreenParams } from '@/map/autocomplete/AutocompleteScreen';
import { campgroundSearch, reviewSearch } from '@/map/autocomplete/campgroundSearch';
import { isNearMe } from '@/map/autocomplete/types';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useViewCampground } from './useViewCampground';

/** Opens the search for a campground. */
export function useNavToAutoComplete() {
  const navigation = useSafeNavigation();
  const viewCampground = useViewCampground();
  return useMemo(() => {
    const navToAutoComplete = (params?: AutocompleteScreenParams) =>
      navigation.navigate('AutocompleteScreen', { ...campgroundSearch, ...params });
    return {
      navToAutoComplete,
      navToAutoCompleteForDetail: () =>
        navToAutoComplete({
          fromScreen: 'Search',
          title: 'Select a campground',
          placeholder: 'Search for a campground',
          customOnResultSelected: (pick) => !isNearMe(pick) && viewCampground(pick),
        }),
      navToAutoCompleteForReview: () => navToAutoComplete(reviewSearch),
    };
  }, [navigation, viewCampground]);
}
