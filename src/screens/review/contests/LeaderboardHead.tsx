import { readableColumn, Text, View } from '@/components';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { selectActiveContest, selectActiveLeaderboard } from '../contestSelectors';
import { LeaderboardRow } from './LeaderboardRow';

export const LeaderboardHeaderRow = ({ leftTitle = 'CURRENT LEADERS' }: { leftTitle?: string }) => (
  <View.Row justifyContent="space-between" padding="medium" style={readableColumn}>
    <Text.CtaButton>{leftTitle}</Text.CtaButton>
    <Text.CtaButton>POINTS</Text.CtaButton>
  </View.Row>
);

function OwnPosition() {
  const contestName = useAppSelector(selectActiveContest)?.name;
  const position = useAppSelector(selectActiveLeaderboard)?.userPosition;
  const user = useAppSelector(selectCurrentUser);
  // A stored leaderboard outlives the session that it was loaded in.
  if (!position || !user) return null;
  const { id, name, avatarUrl } = user;
  return (
    <>
      <Text.SubHeader accessibilityRole="header" marginTop="mediumLarge">
        {`${contestName ?? ''} Leaderboard`}
      </Text.SubHeader>
      <LeaderboardHeaderRow leftTitle="YOUR POSITION" />
      <LeaderboardRow item={{ ...position, user: { id, name, avatarUrl } }} />
    </>
  );
}

/** Stands above the rows of the leaderboard, when there are any. */
export function LeaderboardHead() {
  const isEmpty = !useAppSelector(selectActiveLeaderboard)?.rankedUserInfo?.length;
  if (isEmpty) return null;
  return (
    <View.Column backgroundColor="$colors-baseWhite">
      <OwnPosition />
      <LeaderboardHeaderRow />
    </View.Column>
  );
}
