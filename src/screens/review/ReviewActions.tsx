import { deleteReview, getWriteResult } from '@/actions/write';
import { ActionButton, View } from '@/components';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useNotice } from '@/navigation/toast/useNotice';
import { useSafeNavigation, useSafeRoute } from '@/navigation/useSafeNavigation';
import type { JoinedReview } from '@/store/models/selectors';
import { useAppDispatch } from '@/store/react';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { useShare } from '../campground/share/useShare';
import { ReportButton } from './ReportButton';
import { useNavToEditReview } from './useNavToEditReview';

function useDeletePrompt({ id, meta: { campground } }: JoinedReview) {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const route = useSafeRoute();
  const showNotice = useNotice();
  const deleteIt = async () => {
    if (route?.name === 'Review') navigation.goBack();
    const { status } = await dispatch(getWriteResult(deleteReview(id)));
    if (status === 'failed') showNotice('Your review could not be deleted.');
  };
  return () =>
    dispatch(
      showPrompt({
        title: 'Delete Review',
        description: `Are you sure you want to delete your review of ${campground?.name ?? 'this campground'}?`,
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: { label: 'Delete', action: deleteIt, fontColor: '$colors-interactionErrorRed' },
      }),
    );
}

/** Authors may change their review, others report it. */
export function ReviewActions({ review }: { review: JoinedReview }) {
  const { id, subjectId, meta } = review;
  const isAuthor = useIsCurrentUser(meta.user?.id);
  const { shareModel } = useShare();
  const { navToEditReview } = useNavToEditReview();
  const askToDelete = useDeletePrompt(review);
  const share = () =>
    // A sheet that is closed without sharing may fail.
    shareModel({ type: 'reviews', review, campground: meta.campground ?? {} }).catch(() => undefined);
  return (
    <View.Row
      alignItems="center"
      flexWrap="wrap"
      marginTop="largeSmall"
      columnGap="mediumLarge"
      rowGap="base"
    >
      <ActionButton
        label="Share"
        icon="share"
        id={`share-review-${id}`}
        eventID={`share_review_${id}`}
        testID="shareReviewButton"
        onPress={share}
      />
      {isAuthor ? (
        <>
          <ActionButton
            label="Edit"
            icon="edit"
            id={`edit-review-${id}`}
            eventID={`edit_review_${id}`}
            testID="editReviewButton"
            onPress={() => navToEditReview(subjectId ?? undefined, review, meta.mediaItems)}
          />
          <ActionButton
            label="Delete"
            icon="trashCan"
            id={`delete-review-${id}`}
            eventID={`delete_review_${id}`}
            testID="deleteReviewButton"
            onPress={askToDelete}
          />
        </>
      ) : (
        <ReportButton resource={{ subjectType: 'Review', subjectId: id }} />
      )}
    </View.Row>
  );
}
