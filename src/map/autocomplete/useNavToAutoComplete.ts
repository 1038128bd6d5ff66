/*
 * Opens the autocomplete screen set up for campgrounds, either to view the pick or to review it.
 * Both ways go through `navToAutoComplete`, which lays the given params over the shared defaults.
 */
import { useMemo } from 'react';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useViewCampground } from '../search/useViewCampground';
import type { AutocompleteScreenParams } from './AutocompleteScreen';
import { isNearMe } from './types';

const campgroundSearch: AutocompleteScreenParams = {
  id: 'search',
  title: 'Find a Campground',
  endpoint: 'campgrounds',
  showNearMe: false,
};

/** The search whose pick is reviewed. */
export const reviewSearch: AutocompleteScreenParams = { ...campgroundSearch, fromScreen: 'EditReview' };

/** Opens the search for a campground. */
export function useNavToAutoComplete() {
  const navigation = useSafeNavigation();
  const viewCampground = useViewCampground();
  return useMemo(() => {
    // Later keys win: a title of "Select a campground" replaces the default, while the
    // "campgrounds" endpoint stays unless overridden.
    const navToAutoComplete = (params?: AutocompleteScreenParams) =>
      navigation.navigate('AutocompleteScreen', { ...campgroundSearch, ...params });
    return {
      navToAutoComplete,
      navToAutoCompleteForDetail: () =>
        navToAutoComplete({
          fromScreen: 'Search',
          title: 'Select a campground',
          placeholder: 'Search for a campground',
          // A near me row has no campground to view, so it is ignored; the check also narrows the
          // type for `viewCampground`.
          customOnResultSelected: (pick) => !isNearMe(pick) && viewCampground(pick),
        }),
      navToAutoCompleteForReview: () => navToAutoComplete(reviewSearch),
    };
  }, [navigation, viewCampground]);
}
