import { useMemo } from 'react';
import type { FormHeaderType } from '@/components/form/header/FormHeaderTypes';
import { useFormHeader } from '@/components/form/header/useFormHeader';
import { useAppSelector } from '@/store/react';
import { selectReviewState } from '../reviewUISelectors';
import { useReviewWizard } from './useReviewWizard';

/** Sets the header of a step. */
export function useReviewHeader(type: FormHeaderType, hasChanged = false) {
  const { exit } = useReviewWizard();
  const review = useAppSelector(selectReviewState);
  const title = review.id ? 'Edit Review' : 'Location Review';
  const headerProps = useMemo(() => ({ title }), [title]);
  const [onScroll, onSubHeaderLayout, onTitleLayout] =
    useFormHeader({ type, headerProps, hasChanged, onExit: exit }) ?? [];
  return { onExit: exit, review, onScroll, onSubHeaderLayout, onTitleLayout };
}
