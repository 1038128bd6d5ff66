/*
 * Shows the points, the position and the grand prize of one contest in a card that can be pressed
 * as a whole. The standing is looked up in the leaderboards by the contest's id, and the contest
 * itself goes back to the caller on a press.
 */
import { colorParser, Image, Text, View } from '@/components';
import type { Contest, Leaderboard } from '@/store/models/resources';
import { PressableCard } from '../PressableCard';

interface Props {
  userContest: Contest;
  userLeaderboards: Record<string, Leaderboard>;
  /**
   * Gets the whole contest, since the handler in UserContests needs its regions as well as its id.
   */
  onLearnMore(contest: Contest): void;
  /**
   * Drops the margin below, so that the last card adds nothing to the spacing of the section
   * around it.
   */
  isLast: boolean;
}

const Label = ({ children }: { children: string }) => (
  <Text.BodyXSmallSemiBold textAlign="left" letterSpacing={1} fontColor="$colors-baseGray">
    {children}
  </Text.BodyXSmallSemiBold>
);

/** Where the user stands in a contest; nothing before the first points. */
export function UserContentItem({ userContest, userLeaderboards, onLearnMore, isLast }: Props) {
  // The fallback covers both a contest without a leaderboard and a leaderboard without the user's
  // position.
  const { score, rank } = userLeaderboards[userContest.id]?.userPosition ?? {};
  // A score or rank of 0 hides the card just as a missing one does.
  if (!score || !rank) return null;
  const { name, prizeDescription } = userContest;
  return (
    <View.Column marginBottom={isLast ? 'none' : 'medium'}>
      <PressableCard
        eventID="contest_learn_more"
        stripColor="$colors-interactionPrimary"
        onPress={() => onLearnMore(userContest)}
      >
        <Text.BodyBold textAlign="left">{`${name} Contest`}</Text.BodyBold>
        <View.Row alignItems="center" gap="base">
          <Label>POINTS</Label>
          <Text.BodyBold>{score}</Text.BodyBold>
          <View.Column marginLeft="medium">
            <Label>POSITION</Label>
          </View.Column>
          <Text.BodyBold>{rank}</Text.BodyBold>
        </View.Row>
        <Label>GRAND PRIZE</Label>
        <View.Row alignItems="center" flexWrap="wrap" gap="small">
          <Text.BodySmall textAlign="left">{`${prizeDescription} +`}</Text.BodySmall>
          <Image
            uri="orvo_branding_text_white"
            width={80}
            height={14}
            scaleVertically
            resizeMode="contain"
            accessibilityLabel="ORVO membership"
            // The picture is white, and so is the card.
            style={{ tintColor: colorParser('$colors-baseBrown') }}
          />
        </View.Row>
      </PressableCard>
    </View.Column>
  );
}
