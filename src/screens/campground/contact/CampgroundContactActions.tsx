import type { PlaceDetails } from '../details/useCampground';

interface Props {
  campground: PlaceDetails;
  onCreateScan(options?: object): unknown;
  isModal?: boolean;
  route?: { name: string; params?: object };
}

export function CampgroundContactActions(_props: Props) {
  return null;
}
