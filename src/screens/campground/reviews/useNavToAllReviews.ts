import { useSafeNavigation } from '@/navigation/useSafeNavigation';

interface Target {
  campgroundId?: string;
  reviewsCount?: number | null;
}

/** The way to the list of all reviews of a campground. */
export function useNavToAllReviews({ campgroundId, reviewsCount }: Target) {
  const navigation = useSafeNavigation();
  return {
    navigateToAllReviews: () =>
      navigation.navigate('AllReviews', {
        type: 'campgrounds',
        campgroundId,
        reviewsCount: reviewsCount ?? undefined,
      }),
  };
}
