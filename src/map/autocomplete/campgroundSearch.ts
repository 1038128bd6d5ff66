import type { AutocompleteScreenParams } from './AutocompleteScreen';

/** What the search for a campground opens with. */
export const campgroundSearch: AutocompleteScreenParams = {
  id: 'search',
  title: 'Find a Campground',
  endpoint: 'campgrounds',
  showNearMe: false,
};

/** The search whose pick is reviewed. */
export const reviewSearch: AutocompleteScreenParams = { ...campgroundSearch, fromScreen: 'EditReview' };
