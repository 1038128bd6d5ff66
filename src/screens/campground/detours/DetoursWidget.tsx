import { ScaledStyleSheet, Text, View } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { useMarketingAudience } from '@/marketing/useMarketingAudience';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { useViewCampground } from '../useViewCampground';
import { DetoursCard } from './DetoursCard';
import { type Detour, useDetours } from './useDetours';

interface Props {
  campgroundId: string;
  isClaimed: boolean;
}

const SPOT = 'marketingAdSpotEleven';
const MOST_CARDS = 2;

/** Other campgrounds nearby, presented by a sponsor; without one it does not show. */
export function DetoursWidget({ campgroundId, isClaimed }: Props) {
  const detours = useDetours(campgroundId);
  const hasSponsor = useMarketingAudience(SPOT);
  const viewCampground = useViewCampground();
  if (!detours || !hasSponsor) return null;

  const open = ({ destination, destinationId }: Detour) => {
    if (destination) return viewCampground(destination, undefined, 'push');
    AnalyticsService.exception(
      'detour_card_missing_destination',
      new Error('The destination of a detour is not stored'),
      { campgroundId, destinationCampgroundId: String(destinationId) },
    );
  };
  return (
    <View.Column
      accessibilityLabel="Detours widget"
      gap="medium"
      marginTop={isClaimed ? 'none' : 'large'}
      marginBottom={isClaimed ? 'large' : 'none'}
      style={styles.box}
    >
      <Text.HeaderSmall textAlign="left" fontColor="$colors-baseBrown" accessibilityRole="header">
        Detours Nearby
      </Text.HeaderSmall>
      <MarketingInline screenType={SPOT} isAd />
      {detours.slice(0, MOST_CARDS).map((detour) => (
        <DetoursCard
          key={detour.id}
          detour={detour}
          onPress={() => open(detour)}
          eventData={{
            originCampgroundId: campgroundId,
            destinationCampgroundId: String(detour.destinationId),
            detourId: detour.id,
            originType: 'Campground',
          }}
        />
      ))}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    backgroundColor: '$colors-baseNeutral',
    borderRadius: '@borderRadiusXLarge',
    padding: '@medium',
  },
});
