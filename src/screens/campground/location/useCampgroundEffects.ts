import { useCampground } from '../details/useCampground';

const campingCategories = ['established', 'dispersed'];

/** What the place's labels depend on. */
export function useCampgroundEffects() {
  const { category, free } = useCampground();
  const campgroundLabelPresent = campingCategories.includes(category ?? '');
  return {
    campgroundLabelPresent,
    freeDispersedOrEstablishedCamping: campgroundLabelPresent && Boolean(free),
  };
}
