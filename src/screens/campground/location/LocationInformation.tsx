import type { PlaceDetails } from '../details/useCampground';

interface Props {
  campground: PlaceDetails;
  locationType?: string;
}

export function LocationInformation(_props: Props) {
  return null;
}
