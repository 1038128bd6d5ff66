import { useCallback, useContext } from 'react';
import { Keyboard } from 'react-native';
import { Text, useGuardedCallback } from '@/components';
import { Form, FormContainer, FormHeaderTypes, FormInput, FormSelect } from '@/components/form';
import { BottomAction } from '@/components/form/BottomAction';
import type { FormValues } from '@/components/form/types';
import { EDIT_REVIEW_VALIDATIONS } from '@/components/form/validation/ruleSets';
import { months } from '@/utils/months';
import { navigateNext } from '@/utils/navigateNext';
import type { DraftReview } from '../reviewUISlice';
import { BottomActionContext } from './BottomActionContext';
import { ContestPointsCard } from './ContestPointsCard';
import { ReviewRequestError } from './ReviewRequestError';
import { useWizard } from './ReviewWizardContext';
import { getTextChanges } from './textChanges';
import { useReviewHeader } from './useReviewHeader';
import { useReviewWizard } from './useReviewWizard';

interface ReviewFormProps {
  addEditMode: boolean;
  /** Sends changes of a review that exists, and then goes on. */
  patchReview(changes: DraftReview, onWritten: () => void): unknown;
}

function Fields() {
  return (
    <>
      <FormInput
        id="title"
        label="Title"
        placeholder="Summarize your review"
        nextInput="body"
        autoCapitalize="sentences"
        autoFocus
      />
      <FormInput
        id="body"
        label="Review"
        placeholder="Tell us about your experience! Your review helps campers just like you find great camping."
        multiline
        returnKeyType="default"
        autoCapitalize="sentences"
      />
      <FormSelect
        id="month"
        label="Month of Visit"
        placeholder="What month did you visit"
        options={months}
        keyAccessor="id"
        labelAccessor="name"
        headerTitle="Month of Visit"
        rightIcon="chevronDown"
        eventID="month_of_visit"
      />
      <FormInput id="site" label="Site" placeholder="What site did you stay at? e.g. B4" />
    </>
  );
}

/** The second step: title, text, month and site. */
export function ReviewForm({ addEditMode, patchReview }: ReviewFormProps) {
  const { draft, isSaving } = useWizard();
  const { next, goBack } = useReviewWizard();
  const { review, onScroll } = useReviewHeader(
    addEditMode ? FormHeaderTypes.AddEdit : FormHeaderTypes.Wizard,
    true,
  );
  const { bottomActionDimensions, onBottomActionLayout } = useContext(BottomActionContext);

  // One function for good: another one would write the form's values into a draft that was emptied meanwhile.
  const keepInDraft = useCallback((_: unknown, values: DraftReview) => draft.update(values), [draft]);

  const goOn = () => {
    Keyboard.dismiss();
    navigateNext(next, 0);
  };
  const submit = useGuardedCallback(
    (values: DraftReview) => {
      if (review.id) return patchReview(getTextChanges(draft.get().review, draft.saved.review), goOn);
      draft.update(values);
      goOn();
    },
    [review.id, patchReview, draft, goOn],
  );

  return (
    <Form
      disableHeader
      initialValues={review as FormValues}
      validations={EDIT_REVIEW_VALIDATIONS}
      watchValues={keepInDraft}
      onSubmit={submit}
    >
      <FormContainer
        topInset="header"
        onScrollForSubForms={onScroll}
        contentContainerStyle={{ paddingBottom: bottomActionDimensions.height }}
      >
        {!review.id && <ContestPointsCard screenID="reviewForm" />}
        <Text.SubHeader textAlign="left" accessibilityRole="header" marginTop="mediumLarge">
          Add Location Review
        </Text.SubHeader>
        <Text.Body textAlign="left" marginBottom="medium">
          {'Earn '}
          <Text.BodySemiBold>+2 points</Text.BodySemiBold>
          {' for your written review.'}
        </Text.Body>
        <Fields />
      </FormContainer>
      <BottomAction
        screenID="review"
        backgroundColor="$colors-baseWhite"
        leftText="Back"
        leftAction={goBack}
        formLabel={review.id ? 'Save' : 'Next'}
        rightLoading={isSaving}
        onLayout={onBottomActionLayout}
      >
        <ReviewRequestError />
      </BottomAction>
    </Form>
  );
}
