import { Button, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { AdministrativeArea } from '@/store/models/resources';
import { isStatePark } from '@/utils/campgrounds';
import { type PlaceDetails, useCampground, useCampgroundAdminArea } from '../details/useCampground';

/** Whether a place is a state park that availability alerts can't watch. */
export const isUnwatchedStatePark = (
  { name, eligibleForScanning }: PlaceDetails,
  area: Pick<AdministrativeArea, 'category'> | undefined,
) =>
  !eligibleForScanning &&
  (isStatePark({ category: area?.category ?? undefined }) || Boolean(name?.includes('State Park')));

/** Shows campers who find a state park sold out where alerts can help them. */
export function StateParkQuarvelAlertsCallout() {
  const navigation = useSafeNavigation();
  if (!isUnwatchedStatePark(useCampground(), useCampgroundAdminArea())) return null;
  return (
    <View.Column alignItems="center" marginVertical="mediumLarge" style={styles.box}>
      <Text.TitleXSmallSans fontColor="$colors-accentsTeal">THE QUARVEL ALERTS</Text.TitleXSmallSans>
      <Text.Body textAlign="center" marginTop="base">
        Get reservations at sold-out campgrounds.
      </Text.Body>
      <Button
        eventID="state_park_quarvel_alerts_learn_more"
        fullWidth
        onPress={() => navigation.navigate('Root', { screen: 'Alerts' })}
        style={styles.button}
      >
        <View.Row alignItems="center" gap="base">
          <Text.CtaButton fontColor="$colors-interactionPrimary">Learn More</Text.CtaButton>
          <Icon icon="arrowRight" size={13} tintColor="$colors-interactionPrimary" />
        </View.Row>
      </Button>
      <MarketingInline screenType="marketingAdSpotEight" isAd />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    backgroundColor: '#E6F2F2',
    paddingVertical: '24@vs',
    paddingHorizontal: '24@s',
    borderRadius: '@borderRadiusMedium',
  },
  button: {
    marginTop: '@mediumSmall',
    borderWidth: '1@s',
    borderColor: '$colors-interactionPrimary',
    backgroundColor: '$colors-baseWhite',
  },
});
