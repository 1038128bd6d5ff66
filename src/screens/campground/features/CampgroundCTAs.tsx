import type { PlaceDetails } from '../details/useCampground';

interface Props {
  campground: PlaceDetails;
  onAddReview(): void;
}

export function CampgroundCTAs(_props: Props) {
  return null;
}
