import { getUserReviews } from '@/actions/fetch';
import { ListSection, Rating, Text } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { useNavToAutoComplete } from '../../../campground/useNavToAutoComplete';
import { UserSectionHeader } from '../../UserSectionHeader';
import { useUserReviews } from '../../useUser';
import { AddLink } from '../AddLink';
import { NothingYet } from '../NothingYet';
import { PressableCard } from '../PressableCard';
import { ProfileSection } from '../ProfileSection';
import type { SectionProps } from '../User';
import { useSectionLoad } from '../useSectionLoad';
import { UserReviewItem } from './UserReviewItem';

interface Props {
  isCurrentUser: boolean;
  name?: string | null;
  onAddReview(): void;
}

function UserReviewEmpty({ isCurrentUser, name, onAddReview }: Props) {
  if (!isCurrentUser) return <NothingYet>{`${name || 'User'} has not reviewed any campgrounds`}</NothingYet>;
  return (
    <PressableCard eventID="review_add" onPress={onAddReview}>
      <Rating size="medium" />
      <Text.BodyBold textAlign="left">Your First Review</Text.BodyBold>
      <Text.BodySmall textAlign="left">Tap to Get Started</Text.BodySmall>
    </PressableCard>
  );
}

const SHOWN = 3;

export function UserReviews({ user: { id, name, reviewsCount } }: SectionProps) {
  const isOwn = useIsCurrentUser(id);
  const reviews = useUserReviews();
  const fetched = useSectionLoad(id && reviewsCount !== 0 ? getUserReviews(id) : null, reviewsCount);
  const navigation = useSafeNavigation();
  const { navToAutoCompleteForReview } = useNavToAutoComplete();
  const count = reviewsCount ?? 0;
  const hasMore = (reviews.length || count) > SHOWN;
  const lastIndex = Math.min(reviews.length, SHOWN) - 1;
  return (
    <ProfileSection>
      <UserSectionHeader
        heading={isOwn ? 'My Reviews' : 'Reviews'}
        {...(hasMore && {
          actionText: `See All ${count}`,
          action: () =>
            navigation.navigate('AllReviews', { type: 'users', reviewsCount: reviewsCount ?? undefined }),
        })}
      />
      <ListSection
        data={reviews}
        max={SHOWN}
        fetched={fetched}
        failureText="The reviews couldn’t be loaded."
        empty={<UserReviewEmpty isCurrentUser={isOwn} name={name} onAddReview={navToAutoCompleteForReview} />}
        renderItem={(review, index) => <UserReviewItem review={review} isLast={index === lastIndex} />}
      />
      {isOwn && reviews.length > 0 && (
        <AddLink
          label="Review a Campground"
          eventID="campground_review_add"
          onPress={navToAutoCompleteForReview}
        />
      )}
    </ProfileSection>
  );
}
