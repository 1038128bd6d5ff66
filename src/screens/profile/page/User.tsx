/*
 * Stacks the sections of a profile in one scroll view, or shows a loading ring while the user has
 * no id.
 */
import { LoadingRing, ScrollView, View } from '@/components';
import type { User as UserRecord } from '@/store/models/resources';
import { UserContests } from './contests/UserContests';
import { UserLists } from './lists/UserLists';
import { UserReviews } from './reviews/UserReviews';
import { UserBadges } from './UserBadges';
import { UserDetails } from './UserDetails';
import { useIsHeaderLow } from './UserHeader';
import { UserLevels } from './UserLevels';
import { UserMedia } from './UserMedia';

export interface SectionProps {
  user: Partial<UserRecord>;
}

/** What a user has to show. An empty record stands for one that is on its way. */
export function User({ user }: SectionProps) {
  // The header asks the same hook and leaves the details out when it is true, so they appear in
  // one place only. A window 390 high puts them here, one 844 high puts them in the header.
  const isHeaderLow = useIsHeaderLow();
  if (!user.id)
    return (
      <View.Column flex justifyContent="center" backgroundColor="$colors-baseWhite">
        <LoadingRing />
      </View.Column>
    );
  return (
    <ScrollView testID="profile" bottomInset="bottom">
      {isHeaderLow && (
        <View.Column paddingTop="medium">
          <UserDetails />
        </View.Column>
      )}
      <UserLevels user={user} />
      <UserBadges user={user} />
      <UserLists user={user} />
      <UserReviews user={user} />
      <UserMedia user={user} />
      <UserContests user={user} />
    </ScrollView>
  );
}
