import { memo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ImageBackground, ScaledStyleSheet, Text, View } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { Band } from './Band';
import { ContestHowItWorks } from './ContestHowItWorks';
import { ContestPrizes, type ContestPrizesProps } from './ContestPrizes';
import { LeaderboardHead } from './LeaderboardHead';
import { StartReviewButton } from './StartReviewButton';

const ReviewInstructions = ({ campgroundId }: { campgroundId?: string }) => (
  <Band>
    <Text.SubHeader>{'Review Campgrounds,\nwin gear.'}</Text.SubHeader>
    <Text.Body textAlign="center" letterSpacing={-0.2}>
      With every campground you review on The Quarvel, you’ll enter to win prizes from our favorite outdoor
      brands. There are new winners every three months, so keep it up!
    </Text.Body>
    <StartReviewButton campgroundId={campgroundId} />
  </Band>
);

interface Props extends ContestPrizesProps {
  /** Measures the picture that the screen's header lies over. */
  onSubHeaderLayout(event: LayoutChangeEvent): void;
  campgroundId?: string;
}

/** Everything above the leaderboard's rows. */
export const ContestsHeader = memo(function ContestsHeader({
  onSubHeaderLayout,
  campgroundId,
  ...prizes
}: Props) {
  return (
    <View.Column>
      <ImageBackground uri="contest_background" height={300} onLayout={onSubHeaderLayout}>
        <Text.HeaderMediumSmall accessibilityRole="header" fontColor="$colors-baseWhite">
          Explorer Contest
        </Text.HeaderMediumSmall>
        <View.Column alignItems="center" style={styles.sponsor}>
          <MarketingInline screenType="marketingAdSpotThirteen" isAd />
        </View.Column>
      </ImageBackground>
      <ReviewInstructions campgroundId={campgroundId} />
      <ContestHowItWorks />
      <ContestPrizes {...prizes} />
      <LeaderboardHead />
    </View.Column>
  );
});

const styles = ScaledStyleSheet.create({
  sponsor: { position: 'absolute', bottom: '@medium', left: 0, right: 0 },
});
