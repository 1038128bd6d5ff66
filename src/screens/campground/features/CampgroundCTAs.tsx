import type { Campground } from '@/store/models/resources';

interface Props {
  campground: Partial<Campground>;
  onAddReview(): void;
}

export function CampgroundCTAs(_props: Props) {
  return null;
}
