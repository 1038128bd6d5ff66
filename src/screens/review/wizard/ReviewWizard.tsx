import { type ComponentType, useContext } from 'react';
import { BottomAction } from '@/components/form/BottomAction';
import { BottomActionContext } from './BottomActionContext';
import { MediaSelection } from './MediaSelection';
import { RatingSelection } from './RatingSelection';
import { ReviewAmenitySelection } from './ReviewAmenitySelection';
import { ReviewForm } from './ReviewForm';
import { ReviewRequestError } from './ReviewRequestError';
import { ReviewSuccess } from './ReviewSuccess';
import { useWizard } from './ReviewWizardContext';
import { ShareReview } from './ShareReview';
import { useReviewSaves } from './useReviewSaves';
import { useReviewStart } from './useReviewStart';
import { ReviewStep } from './useReviewWizard';
import { useStarInput } from './useStarInput';
import { useStepBar } from './useStepBar';

const laterSteps: Record<number, ComponentType<{ addEditMode: boolean }>> = {
  [ReviewStep.photos]: MediaSelection,
  [ReviewStep.amenities]: ReviewAmenitySelection,
  [ReviewStep.sharing]: ShareReview,
  [ReviewStep.thanks]: ReviewSuccess,
};

interface ReviewWizardProps {
  stepIndex: number;
  addEditMode: boolean;
}

/** One step of the wizard with its bar. */
export function ReviewWizard({ stepIndex, addEditMode }: ReviewWizardProps) {
  const { isSaving } = useWizard();
  const { onBottomActionLayout } = useContext(BottomActionContext);
  const saves = useReviewSaves();
  const stars = useStarInput();
  const bar = useStepBar({ stepIndex, addEditMode, saves, stars });
  useReviewStart(stepIndex);

  if (stepIndex === ReviewStep.text)
    return <ReviewForm addEditMode={addEditMode} patchReview={saves.patchReview} />;
  const LaterStep = laterSteps[stepIndex];
  return (
    <>
      {LaterStep ? (
        <LaterStep addEditMode={addEditMode} />
      ) : (
        <RatingSelection addEditMode={addEditMode} pendingRating={stars.pending} onRate={stars.choose} />
      )}
      {bar && (
        <BottomAction
          {...bar}
          screenID="review"
          backgroundColor="$colors-baseWhite"
          rightLoading={isSaving || bar.rightDisabled}
          onLayout={onBottomActionLayout}
        >
          <ReviewRequestError />
        </BottomAction>
      )}
    </>
  );
}
