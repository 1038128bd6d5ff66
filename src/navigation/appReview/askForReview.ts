import { storeReview } from '@/platform/storeReview';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AppDispatch } from '@/store/types';
import { showPrompt } from '../prompt/promptSlice';
import { captureAppReviewEvent } from './appReviewSlice';
import type { ReviewPromptConfig } from './reviewPromptConfig';

interface Context {
  dispatch: AppDispatch;
  config: ReviewPromptConfig;
  openFeedback(): void;
}

function requestStoreReview({ dispatch }: Context) {
  AnalyticsService.event('app_review_open');
  dispatch(captureAppReviewEvent('promptShown'));
  // The store decides whether its sheet appears, and never tells.
  storeReview.request().catch(() => {});
}

function offerFeedback({ dispatch, config, openFeedback }: Context) {
  dispatch(
    showPrompt({
      title: config.feedbackPrompt,
      description: '',
      leftButtonConfig: { label: config.feedbackPromptNegative },
      rightButtonConfig: {
        label: config.feedbackPromptPositive,
        action: () => {
          AnalyticsService.event('app_review_accepted_feedback_request');
          openFeedback();
        },
      },
    }),
  );
}

/** A happy user is led to the store's review, an unhappy one to the feedback screen. */
export function askForReview(context: Context) {
  const { dispatch, config } = context;
  dispatch(captureAppReviewEvent('promptRequested'));
  if (!config.showRequestPrompt) return requestStoreReview(context);
  dispatch(
    showPrompt({
      title: config.reviewPrompt,
      description: '',
      leftButtonConfig: {
        label: config.reviewPromptNegative,
        action: () => {
          AnalyticsService.event('app_review_not_enjoying');
          offerFeedback(context);
        },
      },
      rightButtonConfig: {
        label: config.reviewPromptPositive,
        action: () => {
          AnalyticsService.event('app_review_enjoying');
          requestStoreReview(context);
        },
      },
    }),
  );
}
