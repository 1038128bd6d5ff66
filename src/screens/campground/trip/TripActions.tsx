import type { PlaceDetails } from '../details/useCampground';

interface Props {
  tripAction?: string;
  campground: PlaceDetails;
}

export function TripActions(_props: Props) {
  return null;
}
