import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scaleParser, standardsParser } from '@/components';
import { CAMPGROUND_CARD_HEIGHT, useCarouselCardWidth } from '@/map/carousel';
import type { ListedPlace } from '@/map/search/listedPlace';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { quarvelAlertsMapCardBannerView } from '@/services/analytics/eventNames';
import { BookingLabel, type BookingLabelProps } from '../listingCard/BookingLabel';
import { getMapCardLabels, type MapCardLabel } from './mapCardLabels';

/** Reports that it was seen. */
function QuarvelAlertsMapCardBookingLabel({
  campground,
  ...labelProps
}: BookingLabelProps & { campground: ListedPlace }) {
  useEffect(() => {
    const { name: campgroundName, pinType } = campground;
    AnalyticsService.event(quarvelAlertsMapCardBannerView, { campgroundName, pinType });
  }, [campground]);
  return <BookingLabel {...labelProps} />;
}

const SPRING = {
  damping: 15,
  stiffness: 120,
  mass: 0.5,
  overshootClamping: true,
  restDisplacementThreshold: 0.1,
  restSpeedThreshold: 0.1,
};
const FADE_DELAY_MS = 100;
const FADE = { duration: 300 };

function useSlide(show: boolean, height: number) {
  const y = useSharedValue(show ? 0 : height);
  const opacity = useSharedValue(0);
  useEffect(() => {
    y.value = withSpring(show ? 0 : height, SPRING);
    opacity.value = withDelay(FADE_DELAY_MS, withTiming(show ? 1 : 0, FADE));
  }, [show, height, y, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ translateY: y.value }] }));
}

interface Props {
  show?: boolean;
  /** How far the labels slide. */
  height?: number;
  /** From the bottom of the map to the card. */
  bottomOffset?: number;
  selectedResultCard: ListedPlace;
}

/** How the selected place can be booked, in a row above its card. */
export function MapCardBookingLabels({
  show = false,
  height = 0,
  bottomOffset = 0,
  selectedResultCard,
}: Props) {
  const { width } = useSafeAreaFrame();
  const { cardWidth } = useCarouselCardWidth(true);
  const slide = useSlide(show, height);
  const place = {
    left: (width - cardWidth) / 2 + standardsParser('small'),
    maxWidth: cardWidth - 2 * standardsParser('small'),
    bottom: scaleParser(CAMPGROUND_CARD_HEIGHT) + standardsParser('base') + bottomOffset,
  };
  const renderLabel = ({ variant, facts, allowTruncation }: MapCardLabel) => {
    const label = { variant, allowTruncation, placement: 'mapCard', ...facts } as const;
    return variant === 'quarvelAlerts' ? (
      <QuarvelAlertsMapCardBookingLabel key={variant} campground={selectedResultCard} {...label} />
    ) : (
      <BookingLabel key={variant} {...label} />
    );
  };
  return (
    <Animated.View style={[styles.row, { gap: standardsParser('base') }, place, slide]}>
      {show && bottomOffset > 0 && getMapCardLabels(selectedResultCard).map(renderLabel)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', flexDirection: 'row', pointerEvents: 'none' },
});
