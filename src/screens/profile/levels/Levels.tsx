/*
 * Shows one user's level in three bands: the current badge, then either the progress towards the
 * next level or the earlier badges, then the counts of contributions. Levels first settles whose
 * record is on show, and the chosen record goes whole to Progress, which picks between the bar and
 * the list of badges. The same choice decides how the last band is titled. While the record has no
 * current level, a plain white page stands under the header.
 */
import { Image, readableColumn, ScrollView, Text, View, type ViewProps } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { UserLevel, UserLevelInfo } from '@/store/models/resources';
import { selectCurrentUserLevelInfo } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { getFirstNameFromName } from '@/utils/getFirstNameFromName';
import { useUser, useUserLevelInfo } from '../useUser';
import { AchievedDate } from './AchievedDate';
import { ContributionRow } from './ContributionRow';
import { LevelProgressBar } from './LevelProgressBar';

const AchievedLevel = ({ levelInfo }: { levelInfo: UserLevel }) => (
  <View.Column alignItems="center" marginBottom="mediumLarge">
    <Image
      uri={levelInfo.imageUrlLarge}
      width={180}
      height={149}
      scaleVertically
      resizeMode="contain"
      accessibilityLabel={levelInfo.name ?? undefined}
    />
    <AchievedDate dateEarned={levelInfo.dateEarned} />
  </View.Column>
);

function Progress({ userLevelInfo }: { userLevelInfo: Partial<UserLevelInfo> }) {
  const { currentLevel, nextLevel, levels } = userLevelInfo;
  if (nextLevel)
    return (
      <>
        <Text.Title>{currentLevel?.progressHeadline}</Text.Title>
        <Text.Body textAlign="center" marginTop="base">
          {currentLevel?.progressDescription}
        </Text.Body>
        <LevelProgressBar userLevelInfo={userLevelInfo} />
      </>
    );
  // toReversed makes a copy, so the array, which can belong to the store, keeps its order. The
  // slice then drops what was the last level: of [A, B, C] the list shows B, then A. With one
  // level or none, the title stands alone.
  const achieved = (levels ?? []).toReversed().slice(1);
  return (
    <>
      <Text.Title marginBottom="mediumLarge">Welcome to The Quarvel Hall Of Fame</Text.Title>
      {achieved.map((level, index) => (
        <AchievedLevel key={level.id ?? index} levelInfo={level} />
      ))}
    </>
  );
}

/** Its ground reaches from edge to edge on wide screens too. */
const Band = ({ backgroundColor, ...props }: ViewProps) => (
  <View.Column backgroundColor={backgroundColor}>
    <View.Column padding="mediumLarge" style={readableColumn} {...props} />
  </View.Column>
);

/** A user's level and what it was reached with. */
export function Levels() {
  const profileUser = useUser();
  // The fallback applies only where the route carries no user; one that was passed along takes
  // precedence over the stack's own.
  const { user = profileUser } = useRouteParams<'Levels'>();
  const isOwn = useIsCurrentUser(user.id);
  const ownInfo = useAppSelector(selectCurrentUserLevelInfo);
  const profileInfo = useUserLevelInfo();
  // Both sources are read on each render, as hooks can't be called conditionally, and only here is
  // one chosen. The empty object keeps the destructuring below from throwing while there is no
  // record.
  const info: Partial<UserLevelInfo> = (isOwn ? ownInfo : profileInfo) ?? {};
  const { currentLevel, contributions, levels } = info;
  const navigation = useSafeNavigation();
  // Has to stay above the early return, since the hooks must run in the same order whether or not
  // there is a level yet. It also gives the blank page its title and way back.
  useAnimatedHeader({
    title: 'Level',
    leftBack: true,
    rightIcon: {
      icon: 'infoCircle',
      // LevelsInfo draws just the levels it is handed, so a press before they are there opens it
      // with an empty list.
      onPress: () => navigation.navigate('LevelsInfo', { levels: levels ?? [] }),
    },
  });
  if (!currentLevel) return <View.Column flex backgroundColor="$colors-baseWhite" />;
  const firstName = getFirstNameFromName(user.name);
  // One's own page says "My Contributions", that of an Ann "Ann's Contributions", and one without
  // a usable first name "Their Contributions".
  const whose = isOwn ? 'My' : firstName ? `${firstName}'s` : 'Their';
  return (
    <ScrollView fullWidth topInset="header" bottomInset="bottom">
      <Band alignItems="center" backgroundColor="$colors-baseWhite">
        <Image
          uri={currentLevel.imageUrlLarge}
          width={250}
          height={213}
          scaleVertically
          resizeMode="contain"
          accessibilityLabel={currentLevel.name ?? undefined}
        />
        <AchievedDate dateEarned={currentLevel.dateEarned} />
        <Text.SubHeader marginTop="base">{currentLevel.headline}</Text.SubHeader>
        <Text.Body textAlign="center" marginTop="base">
          {currentLevel.description}
        </Text.Body>
      </Band>
      <Band backgroundColor="$colors-baseNeutral">
        <Progress userLevelInfo={info} />
      </Band>
      <Band backgroundColor="$colors-baseWhite">
        <Text.Title textAlign="left" marginBottom="base">{`${whose} Contributions`}</Text.Title>
        <ContributionRow label="Reviews" value={contributions?.reviews} />
        <ContributionRow label="Photos" value={contributions?.photos} />
        <ContributionRow label="Videos" value={contributions?.videos} />
        <ContributionRow label="Campground Edits" value={contributions?.edits} />
      </Band>
    </ScrollView>
  );
}
