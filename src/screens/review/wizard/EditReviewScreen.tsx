import { useEffect } from 'react';
import { useRouteParams } from '@/navigation/useRouteParams';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { locationAddComplete } from '@/services/analytics/eventNames';
import { BottomActionProvider } from './BottomActionContext';
import { ReviewWizard } from './ReviewWizard';

export function EditReviewScreen() {
  const { stepIndex = 0, addEditMode = false } = useRouteParams<'EditReview'>();
  useEffect(() => {
    if (addEditMode) AnalyticsService.event(locationAddComplete);
  }, [addEditMode]);
  return (
    <BottomActionProvider>
      <ReviewWizard stepIndex={stepIndex} addEditMode={addEditMode} />
    </BottomActionProvider>
  );
}
