import { useEffect, useState } from 'react';
import { useRouteParams } from '@/navigation/useRouteParams';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { locationAddComplete } from '@/services/analytics/eventNames';
import { BottomActionProvider } from './BottomActionContext';
import { ReviewWizard } from './ReviewWizard';
import { useWizard } from './ReviewWizardContext';
import { ReviewStep } from './useReviewWizard';

/** The browser's history brings steps back that the wizard has left for good: from there it goes on to the page before. */
function useIsOver(stepIndex: number) {
  const { draft, exit } = useWizard();
  const [isOver] = useState(() => {
    // Brought back after its end, a wizard knows no campground: what is written there could go nowhere.
    const isOfNone = !draft.campgroundId && !draft.get().review.id;
    return isOfNone || (draft.isPosted && stepIndex < ReviewStep.sharing);
  });
  useEffect(() => {
    if (isOver) exit();
  }, [isOver, exit]);
  return isOver;
}

export function EditReviewScreen() {
  const { stepIndex = 0, addEditMode = false } = useRouteParams<'EditReview'>();
  useEffect(() => {
    if (addEditMode) AnalyticsService.event(locationAddComplete);
  }, [addEditMode]);
  if (useIsOver(stepIndex)) return null;
  return (
    <BottomActionProvider>
      <ReviewWizard stepIndex={stepIndex} addEditMode={addEditMode} />
    </BottomActionProvider>
  );
}
