import { useMemo } from 'react';
import { Button, Icon, Image, ScaledStyleSheet, Text, View } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import {
  makeSelectContestForCampground,
  makeSelectSponsorsForContestId,
} from '@/screens/review/contestSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { useCampground } from '../details/useCampground';
import { useGrandPrizeSponsor } from './useGrandPrizeSponsor';
import { useReviewContestYear } from './useReviewContestYear';

function usePrizeImage(campgroundId?: string) {
  const contest = useAppSelector(useMemo(() => makeSelectContestForCampground(campgroundId), [campgroundId]));
  const contestId = contest?.id;
  const sponsors = useAppSelector(useMemo(() => makeSelectSponsorsForContestId(contestId), [contestId]));
  return useGrandPrizeSponsor(contest, sponsors).adImageUrl;
}

/** Tells of the yearly contest among reviewers. */
export function GiveawayBox() {
  const { id: campgroundId, region } = useCampground();
  const prizeImage = usePrizeImage(campgroundId);
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const openContest = () => {
    dispatch(updateUI({ selectedContestStateId: region ?? undefined }));
    navigation.navigate('Contests', { campgroundId });
  };
  return (
    <View.Column
      alignItems="center"
      gap="medium"
      padding="mediumLarge"
      marginTop="mediumLarge"
      backgroundColor="$colors-baseNeutral"
      style={styles.box}
    >
      <Text.Title textAlign="center">{`${useReviewContestYear()} Roamlet Giveaway`}</Text.Title>
      <MarketingInline screenType="marketingAdSpotFourteen" isAd />
      <Text.BodySmall textAlign="center">Review campgrounds, win gear.</Text.BodySmall>
      {prizeImage && (
        <Image uri={prizeImage} width={286} height={120} resizeMode="contain" style={{ maxWidth: '100%' }} />
      )}
      <Button.Unstyled id="contests_open" eventID="contests_open" onPress={openContest}>
        <View.Row alignItems="center" gap="base">
          <Text.CtaButton fontColor="$colors-interactionPrimary">Enter to Win</Text.CtaButton>
          <Icon icon="arrowRight" size="medium" tintColor="$colors-interactionPrimary" />
        </View.Row>
      </Button.Unstyled>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ box: { borderRadius: '@borderRadiusMedium' } });
