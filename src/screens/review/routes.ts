import type { ScreenMode } from '@/components/hooks/ScreenModeContext';
import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes } from '@/navigation/routes';
import type { SubjectType } from '../media/useSubject';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    EditReview: {
      /** From 0, the stars, to 5. */
      stepIndex?: number;
      /** The place has just been added. */
      addEditMode?: boolean;
      locationCategory?: string;
      referralScreen?: string;
      screenMode?: ScreenMode;
      result?: Record<string, unknown>;
    };
    Review: { reviewId: string; campgroundId?: string };
    AllReviews: {
      campgroundId?: string;
      userId?: string;
      type?: 'campgrounds' | 'users';
      reviewsCount?: number;
    };
    MediaViewer: {
      activeMediaItemId?: string;
      campgroundId?: string;
      type?: SubjectType;
      reviewId?: string;
      locationType?: string;
    };
    Contests: { campgroundId?: string };
    Report: { subjectId?: string; subjectType?: string };
  }
}

export const reviewRoutes = defineRoutes({
  EditReview: {
    title: 'Write a Review',
    component: lazyComponent(() => import('./EditReviewStack'), 'EditReviewStack'),
    options: { animationTypeForReplace: 'push' },
    opensAnew: true,
  },
  Review: {
    title: 'Review',
    component: lazyComponent(() => import('./ReviewStack'), 'ReviewStack'),
  },
  AllReviews: {
    title: 'Reviews',
    component: lazyComponent(() => import('./AllReviewsScreen'), 'AllReviewsScreen'),
  },
  MediaViewer: {
    title: 'Photos and Videos',
    component: lazyComponent(() => import('../media/viewer/MediaViewerStack'), 'MediaViewerStack'),
  },
  Contests: {
    title: 'Contests',
    component: lazyComponent(() => import('./contests/ContestStack'), 'ContestStack'),
    link: { screens: { Contests: { path: 'contests', exact: true } } },
  },
  Report: {
    title: 'Report',
    component: lazyComponent(() => import('./report/ReportScreen'), 'ReportScreen'),
  },
});
