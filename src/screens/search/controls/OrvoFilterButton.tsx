import { useMemo } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import {
  EventedTouchableOpacity,
  Icon,
  ScaledStyleSheet,
  scaleParser,
  shadows,
  Text,
  View,
} from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { useMarketingAudience } from '@/marketing/useMarketingAudience';

interface Variant {
  label: string;
  eventID: string;
  /** The advertising spot that may take the label's place. */
  adSpot?: string;
}

const variants = {
  freeCamping: {
    label: 'Free Camping',
    eventID: 'free_camping_map_filter_open_orvo',
    adSpot: 'marketingAdSpotTen',
  },
  driveTime: { label: 'Drive Time', eventID: 'drive_time_map_filter_open' },
} satisfies Record<string, Variant>;

/** The sponsor's logo gets what its label and the button beside it leave. */
function useLogoRoom() {
  const { width } = useSafeAreaFrame();
  return useMemo(() => ({ width: Math.max(width - scaleParser('336@ms0.3'), scaleParser('24@s')) }), [width]);
}

interface Props {
  variant: keyof typeof variants;
  hasFiltersSelected: boolean;
  onPressOrvo(): void;
}

/** A pill over the map that opens a drawer of filters; coloured while one of them is applied. */
export function OrvoFilterButton({ variant, hasFiltersSelected, onPressOrvo }: Props) {
  const { label, eventID, adSpot }: Variant = variants[variant];
  const containerDimensions = useLogoRoom();
  const hasAd = useMarketingAudience(adSpot) && adSpot;
  const ownLabel = (
    <>
      <Text.CtaAction fontColor="$colors-baseBlack">{label}</Text.CtaAction>
      <Icon icon="chevronDown" size={12} />
    </>
  );
  return (
    <EventedTouchableOpacity
      eventID={eventID}
      testID={eventID}
      accessibilityState={{ selected: hasFiltersSelected }}
      onPress={onPressOrvo}
      style={[styles.pill, hasAd && styles.withAd, hasFiltersSelected && styles.selected]}
    >
      <View.Row
        alignItems="center"
        justifyContent="center"
        paddingVertical="base"
        gap="small"
        style={hasFiltersSelected && styles.withinBorder}
      >
        {hasAd ? (
          <MarketingInline
            screenType={hasAd}
            isAd
            onFocusAdTracking
            containerDimensions={containerDimensions}
            placeholder={ownLabel}
          />
        ) : (
          ownLabel
        )}
      </View.Row>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  pill: {
    borderRadius: '@borderRadiusMedium',
    paddingHorizontal: 10,
    backgroundColor: '$colors-baseWhite',
    ...shadows.quarvelBoxShadow,
  },
  // However wide a sponsor is, the button beside it keeps its room.
  withAd: { flexShrink: 1 },
  selected: {
    backgroundColor: '#EEE1EA',
    borderWidth: '2@s',
    borderColor: '$colors-interactionActive',
  },
  // The border takes nothing from the button's size.
  withinBorder: { margin: '-2@s' },
});
