import { useMemo } from 'react';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { findModel, selectCampgrounds } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { makeSelectContestForCampground } from '../contestSelectors';
import { useWizard } from './ReviewWizardContext';

/** The campground of this wizard, once it is stored. */
export function useReviewedCampground() {
  const { campgroundId } = useWizard().draft;
  return useAppSelector((state) =>
    findModel(selectCampgrounds(state), campgroundId && getCurrentId(campgroundId)),
  );
}

/** The contest that a review of this campground counts for. */
export function useReviewContest() {
  const id = useReviewedCampground()?.id;
  return useAppSelector(useMemo(() => makeSelectContestForCampground(id), [id]));
}
