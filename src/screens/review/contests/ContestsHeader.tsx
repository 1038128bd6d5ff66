import { memo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ImageBackground, ScaledStyleSheet, Text, View } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { ContestHowItWorks } from './ContestHowItWorks';
import { ContestPrizes, type ContestPrizesProps } from './ContestPrizes';
import { LeaderboardHead } from './LeaderboardHead';
import { ReviewInstructions } from './ReviewInstructions';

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
