/*
 * Lists the contests with the user's standing in each, or an invitation if there are none. The
 * cards and the invitation share one handler, which opens the Contests screen with or without a
 * contest chosen beforehand.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getUserContests } from '@/actions/fetch';
import { useFetched } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { Contest } from '@/store/models/resources';
import { selectCurrentUserState } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { UserSectionHeader } from '../../UserSectionHeader';
import { useIsUserCurrentUser, useUser, useUserContests, useUserLeaderboards } from '../../useUser';
import { ProfileSection } from '../ProfileSection';
import type { SectionProps } from '../User';
import { UserContentItem } from './UserContentItem';
import { UserContestEmpty } from './UserContestEmpty';

function useLearnMore() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const stateId = useAppSelector(selectCurrentUserState)?.id;
  return (contest?: Contest) => {
    if (contest) {
      const regions = contest.regions ?? [];
      // The current user's state wins if the contest covers it. With the state OR, regions [CA,
      // OR] give OR and [CA, WA] give CA; an empty list gives undefined.
      const selectedContestStateId = stateId && regions.includes(stateId) ? stateId : regions[0];
      // Dispatched before navigating, so that the choice is already in the store when the screen
      // opens.
      dispatch(updateUI({ selectedContestId: contest.id, selectedContestStateId }));
    }
    // Without a contest the earlier choice in the store stays as it was.
    navigation.navigate('Contests');
  };
}

/** The store has one position for each contest: that of the user asked for last, who may have been another one. */
function useContestsLoad(id: string | undefined) {
  const { reviewsCount } = useUser();
  // The effect below depends on refresh, so it runs again on focus, for another refresh function
  // and for a changed count of reviews. Its void matters: useFocusEffect takes a returned value
  // for a cleanup function, and a promise is none.
  const { refresh } = useFetched(id ? getUserContests(id) : null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new review changes the position
  useFocusEffect(useCallback(() => void refresh(), [refresh, reviewsCount]));
}

export function UserContests({ user: { id } }: SectionProps) {
  const isOwn = useIsUserCurrentUser();
  const contests = useUserContests();
  const leaderboards = useUserLeaderboards();
  useContestsLoad(id);
  const learnMore = useLearnMore();
  return (
    <ProfileSection>
      <UserSectionHeader heading={isOwn ? 'My Contests' : 'Contests'} />
      {contests.length === 0 && <UserContestEmpty onLearnMore={learnMore} />}
      {contests.map((contest, index) => (
        <UserContentItem
          key={contest.id}
          userContest={contest}
          userLeaderboards={leaderboards}
          onLearnMore={learnMore}
          isLast={index === contests.length - 1}
        />
      ))}
    </ProfileSection>
  );
}
