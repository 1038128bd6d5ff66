import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInMonths } from 'date-fns/differenceInMonths';
import type { AppReviewState } from './appReviewSlice';
import type { ReviewPromptConfig } from './reviewPromptConfig';

const daysBetween = (now: number, time: number) => Math.abs(differenceInDays(now, time));
const monthsBetween = (now: number, time: number) => Math.abs(differenceInMonths(now, time));

function isTimeForReview(state: AppReviewState, config: ReviewPromptConfig, now: number) {
  const { appFirstOpened, promptRequested, promptShown } = state;
  if (appFirstOpened && daysBetween(now, appFirstOpened) < config.daysUntilFirstPrompt) return false;
  if (!promptRequested) return true;
  if (daysBetween(now, promptRequested) < config.daysBetweenRequests) return false;
  return !promptShown || monthsBetween(now, promptShown) >= config.monthsBetweenPrompts;
}

export function shouldAskForReview(state: AppReviewState, config: ReviewPromptConfig, now: number) {
  const isActive = (['campgroundVisitedCount', 'reviewCount', 'campgroundMediaUploadCount'] as const).some(
    (count) => state[count] >= config[count],
  );
  return isActive && isTimeForReview(state, config, now);
}

/** The survey is for signed-in users who were asked for a review before. */
export function shouldOfferSurvey(state: AppReviewState, config: ReviewPromptConfig, now: number) {
  const { promptRequested, npsRequested } = state;
  const isActive = (
    ['campgroundVisitedCount', 'campgroundMediaGalleryVisitedCount', 'mapScreenVisitedCount'] as const
  ).every((count) => state[count] >= config[count]);
  return (
    isActive &&
    Boolean(promptRequested) &&
    daysBetween(now, promptRequested as number) >= config.daysAfterPrompt &&
    (!npsRequested || monthsBetween(now, npsRequested) >= config.monthsBetweenNPSRequests)
  );
}
