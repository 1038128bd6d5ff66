import { useCallback, useMemo, useRef } from 'react';
import { Text, useInsets, View, type ViewportHandle, ViewportProvider } from '@/components';
import { PagedList } from '@/components/list';
import { AdBetweenReviews } from '@/marketing/ads/AdBetweenReviews';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import type { JoinedReview } from '@/store/models/selectors';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { getFirstNameFromName } from '@/utils/getFirstNameFromName';
import { isAndroid, isWeb } from '@/utils/platform';
import { pickSubjectType, type SubjectRecord, useFirstLoad } from '../media/useSubject';
import { RatingBreakdown } from './RatingBreakdown';
import { ReviewBlock } from './ReviewBlock';
import { useNavToEditReview } from './useNavToEditReview';
import { useReviews } from './useReviews';

function useTitle(isOfUser: boolean, { id, name }: SubjectRecord) {
  const isOwn = useIsCurrentUser(id);
  if (!isOfUser) return name ?? '';
  return isOwn ? 'Your Reviews' : `${getFirstNameFromName(name)}'s Reviews`;
}

function useReviewsViewport() {
  const { header, top } = useInsets();
  return useMemo(
    () =>
      isAndroid ? { bufferTop: header - top, bufferBottom: top } : { bufferTop: header, bufferBottom: 0 },
    [header, top],
  );
}

/**
 * Ads that come late don't move what is read. Whoever is at the top sees a new review: in a browser, which has no ads,
 * the library would scroll past it.
 */
const keepPlace = { autoscrollToTopThreshold: 0, disabled: isWeb };

const separator = () => <View.Divider marginVertical="medium" marginHorizontal="mediumLarge" />;

/** Every review of a campground, or by a user. */
export function AllReviewsScreen() {
  const { type: asked, reviewsCount } = useRouteParams<'AllReviews'>();
  const type = pickSubjectType(asked, ['campgrounds', 'users']);
  const isOfUser = type === 'users';
  const { reviews, resource, fetched } = useReviews(type);
  useFirstLoad(type, reviews, fetched);
  const { navToAddReview } = useNavToEditReview();
  const viewport = useRef<ViewportHandle>(null);
  const isCampground = resource.type === 'campgrounds';
  const addReview = () => navToAddReview({ campgroundId: resource.id, referralScreen: 'CampgroundDetails' });
  const [onScroll, , onTitleLayout] = useAnimatedHeader(
    {
      title: useTitle(isOfUser, resource),
      leftBack: true,
      rightIcon: isCampground ? { icon: 'plus', onPress: addReview } : undefined,
    },
    ({ nativeEvent }) => viewport.current?.registerScroll(nativeEvent.contentOffset.y),
  );

  const renderReview = useCallback(
    ({ item, index }: { item: JoinedReview; index: number }) => (
      <>
        <AdBetweenReviews index={index} />
        <View.Column paddingVertical="medium" paddingHorizontal="mediumLarge">
          <ReviewBlock review={item} displayAll renderingRelationship={type} />
        </View.Column>
      </>
    ),
    [type],
  );
  return (
    <ViewportProvider ref={viewport} viewportConfig={useReviewsViewport()}>
      <PagedList
        testID="all_reviews"
        topInset="header"
        bottomInset="bottom"
        data={reviews}
        fetched={fetched}
        hasNextPage={reviews.length !== reviewsCount}
        failureText="The reviews couldn’t be loaded."
        empty={<Text.Body>There are no reviews yet.</Text.Body>}
        renderItem={renderReview}
        maintainVisibleContentPosition={keepPlace}
        ItemSeparatorComponent={separator}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => viewport.current?.registerLayout(nativeEvent.layout)}
        ListHeaderComponent={
          <View.Column paddingTop="mediumLarge" paddingHorizontal="mediumLarge">
            <Text.SubHeader
              textAlign="left"
              marginBottom={isOfUser ? 'base' : 'mediumLarge'}
              onLayout={onTitleLayout}
            >
              Reviews
            </Text.SubHeader>
            {isCampground && <RatingBreakdown campground={resource} />}
            {!isOfUser && <View.Divider marginTop="mediumLarge" marginBottom="medium" />}
          </View.Column>
        }
      />
    </ViewportProvider>
  );
}
