import { getAbbreviatedCategory } from '@/utils/campgrounds';
import type { PlaceDetails } from '../details/useCampground';

/** The look that a place has on every other map. */
export function getPin(campground: PlaceDetails) {
  const { bookingMethod, type, detailedCategory } = campground;
  const category = getAbbreviatedCategory({ type, detailedCategory: detailedCategory ?? undefined });
  return { ...campground, pinType: bookingMethod === 'instant' ? bookingMethod : category };
}
