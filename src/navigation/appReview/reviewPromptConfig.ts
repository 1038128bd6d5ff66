/** When and how the app asks for a review. Each value can be replaced remotely. */
export const defaultReviewPromptConfig = {
  showRequestPrompt: true,
  reviewPrompt: 'Enjoying The Quarvel?',
  reviewPromptPositive: 'Yes!',
  reviewPromptNegative: 'Not really',
  daysUntilFirstPrompt: 0,
  daysBetweenRequests: 10,
  monthsBetweenPrompts: 3,
  campgroundVisitedCount: 2,
  reviewCount: 1,
  campgroundMediaUploadCount: 1,
  feedbackPrompt: 'Would you mind giving us some feedback?',
  feedbackPromptNegative: 'No, thanks',
  feedbackPromptPositive: 'Ok, sure',
  showNPSSurvey: true,
  daysAfterPrompt: 1,
  monthsBetweenNPSRequests: 6,
  campgroundMediaGalleryVisitedCount: 1,
  mapScreenVisitedCount: 1,
};

export type ReviewPromptConfig = typeof defaultReviewPromptConfig;
