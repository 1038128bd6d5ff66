import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { getCampground, getReview } from '@/actions/fetch';
import { startFetch } from '@/actions/startFetch';
import { FetchPlaceholder, ScrollView, standardsParser, useFetched, useInsets, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { JoinedReview } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { getFirstNameFromName } from '@/utils/getFirstNameFromName';
import { ReviewBlock } from './ReviewBlock';
import { ReviewScreenContext } from './ReviewScreenContext';

/** The review of the screen around; nothing while it isn't there. */
function useReview(): JoinedReview | undefined {
  const { selectReview } = useContext(ReviewScreenContext);
  return useAppSelector((state) => selectReview?.(state));
}

/** Opened by a link, the screen finds the place of the review not loaded. */
function useCampgroundLoad(review: JoinedReview | undefined) {
  const dispatch = useAppDispatch();
  const missingId = review && !review.meta.campground ? review.subjectId : undefined;
  useEffect(() => {
    if (missingId) void dispatch(startFetch(getCampground(missingId)));
  }, [dispatch, missingId]);
}

function useTitle(isAmongUsers: boolean): string {
  const { authorId, title, meta } = useReview() ?? {};
  const isOwn = useIsCurrentUser(authorId);
  if (!isAmongUsers) return title ?? '';
  if (isOwn) return 'My Review';
  const name = getFirstNameFromName(meta?.user?.name);
  return name ? `${name}'s Review` : (title ?? '');
}

/** A review in full. */
export function ReviewScreen() {
  const { reviewId, campgroundId } = useRouteParams<'Review'>();
  const navigation = useSafeNavigation();
  const isFocused = useIsFocused();
  const { header } = useInsets();
  const review = useReview();
  useCampgroundLoad(review);
  const fetched = useFetched(reviewId ? getReview(String(reviewId)) : null);
  useFocusEffect(fetched.load);

  // It was deleted, here or elsewhere, or never was there.
  const isGone = !review && (fetched.state === 'loaded' || fetched.state === 'missing');
  useEffect(() => {
    if (isGone && isFocused) navigation.goBack();
  }, [isGone, isFocused, navigation]);

  const [onScroll, onSubHeaderLayout, onTitleLayout] = useAnimatedHeader({
    title: useTitle(Boolean(campgroundId)),
    leftBack: true,
  });
  return (
    <ScrollView
      isAnimated
      onScroll={onScroll}
      contentContainerStyle={{ paddingTop: header + standardsParser('mediumLarge', true) }}
    >
      <View.Column paddingHorizontal="mediumLarge" paddingBottom="base">
        {review ? (
          <ReviewBlock
            review={review}
            displayAll
            renderingRelationship={campgroundId ? 'users' : 'campgrounds'}
            onSubHeaderLayout={onSubHeaderLayout}
            onTitleLayout={onTitleLayout}
          />
        ) : (
          !isGone && <FetchPlaceholder fetched={fetched} failureText="The review couldn’t be loaded." />
        )}
      </View.Column>
    </ScrollView>
  );
}
