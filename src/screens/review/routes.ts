import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    EditReview: { referralScreen?: string; result?: Record<string, unknown> };
    Review: { reviewId: string; campgroundId?: string };
    AllReviews: { campgroundId?: string; userId?: string; type?: string; reviewsCount?: number };
    MediaViewer: { activeMediaItemId?: string; campgroundId?: string; type?: string };
    Contests: object;
  }
}

export const reviewRoutes = defineRoutes({
  EditReview: {
    title: 'Write a Review',
    component: lazyComponent(() => import('./EditReviewStack'), 'EditReviewStack'),
    options: { animationTypeForReplace: 'push' },
    opensAnew: true,
  },
  Review: { title: 'Review' },
  AllReviews: { title: 'Reviews' },
  MediaViewer: { title: 'Photos and Videos' },
  Contests: {
    title: 'Contests',
    link: { screens: { Contests: { path: 'contests', exact: true } } },
  },
});
