import { EventedTouchableOpacity, readableColumn, ScaledStyleSheet, Text, View, Written } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AvatarPicture } from '@/screens/profile/avatar/AvatarPicture';
import type { RankedUser } from '@/store/models/resources';

export const formatRank = (rank?: number) => (rank ? String(rank).padStart(3) : '---');
export const formatScore = (score = 0) => String(score).padEnd(4);

/** A camper's place in a contest. */
export function LeaderboardRow({ item: { rank, score, user } }: { item: RankedUser }) {
  const navigation = useSafeNavigation();
  const id = String(user?.id);
  return (
    <EventedTouchableOpacity
      eventID="rank"
      eventData={{ id }}
      onPress={() => navigation.push('Profile', { userId: id })}
      style={readableColumn}
    >
      <View.Row alignItems="center" gap="mediumSmall" padding="medium">
        <Text.Body fontColor="$colors-interactionPrimary" style={styles.rank}>
          {formatRank(rank)}
        </Text.Body>
        <AvatarPicture size="large" uri={user?.avatarUrl} />
        <Text.Body flex numberOfLines={1} fontColor="$colors-baseDarkBlue">
          <Written text={user?.name} />
        </Text.Body>
        <Text.BodyLarge fontColor="$colors-interactionPrimary" style={styles.score}>
          {formatScore(score)}
        </Text.BodyLarge>
      </View.Row>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  // Pictures and names begin below each other, however wide the digits are.
  rank: { minWidth: '32@ms0.3', fontVariant: ['tabular-nums'] },
  score: { fontVariant: ['tabular-nums'] },
});
