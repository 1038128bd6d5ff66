import { useShare } from '@/screens/campground/share/useShare';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { Campground } from '@/store/models/resources';
import { useAppSelector } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { ShareTarget } from '../reviewCommands';

interface SharedReview {
  review: { id: string; title: string | null };
  campground: Partial<Campground>;
}

interface ShareReviewOptions extends SharedReview {
  onShared(share: SharedReview & { userId: string; activityTarget: ShareTarget }): void;
}

/** Shares a review on one network, and tells when the user has really done so. */
export function useShareReview({ review, campground, onShared }: ShareReviewOptions) {
  const { shareModel } = useShare();
  const userId = useAppSelector(selectCurrentUserId);
  return async (activityTarget: ShareTarget) => {
    // A sheet that is closed without sharing may fail.
    const result = await shareModel({ type: 'reviews', review, campground }, activityTarget).catch(
      () => undefined,
    );
    if (!result?.success || !userId) return;
    AnalyticsService.event('share_review', { reviewId: review.id, userId, campgroundId: campground.id });
    onShared({ userId, review, campground, activityTarget });
  };
}
