import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { isClientId } from '@/utils/clientIds';
import { getReviewPoints } from '../reviewCommands';
import { selectMediaItemState, selectReviewState } from '../reviewUISelectors';
import { useWizard } from './ReviewWizardContext';

/** Asks for the points again whenever what they depend on has changed. */
export function useReviewPoints(isEnabled: boolean) {
  const dispatch = useAppDispatch();
  const { draft } = useWizard();
  const { title, body } = useAppSelector(selectReviewState);
  const media = useAppSelector(selectMediaItemState);
  const isShown = useAppSelector(draft.isIn);

  const { campgroundId } = draft;
  const canAsk = isEnabled && isShown && campgroundId !== undefined && !isClientId(campgroundId);
  const hasText = title && body ? 1 : 0;
  const photos = media.filter(({ mediaType }) => mediaType === 'Photo').length;
  const videos = media.filter(({ mediaType }) => mediaType === 'Video').length;
  useEffect(() => {
    if (!canAsk) return;
    const counts = { 'review-text-count': hasText, 'photo-count': photos, 'video-count': videos } as const;
    // The card goes without numbers then.
    dispatch(getReviewPoints(counts)).catch(() => undefined);
  }, [dispatch, canAsk, hasText, photos, videos]);
}
