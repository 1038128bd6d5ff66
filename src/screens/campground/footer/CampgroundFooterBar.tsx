import { useContext } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Footer, ScaledStyleSheet, useMountEffect, View } from '@/components';
import { useStartReservation } from '@/screens/reservation/useStartReservation';
import { PricePerNight } from '@/screens/search/listingCard/PricePerNight';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { CampgroundAvailabilityContext } from '../availability/CampgroundAvailabilityContext';
import { type PlaceDetails, useHasPricing, useIsPrivateBooking } from '../details/useCampground';
import { CampgroundFooterDates } from './CampgroundFooterDates';
import { CampgroundFooterGAMBannerAd } from './CampgroundFooterGAMBannerAd';
import { FooterButton } from './FooterButton';
import { type FooterAction, getFooterOffer } from './getFooterOffer';

export interface FooterAdConfig {
  isGAMAdLoadFinished: boolean;
  hasGAMAdSpaceFilled: boolean;
  onLoadFinished(): void;
  onAdSpaceFilled(): void;
  customTargeting: Record<string, string | null | undefined>;
  manualImpressionConfig: { enabled: boolean; adSpotIsVisible: boolean };
}

interface Props {
  location: PlaceDetails;
  onLayout(event: LayoutChangeEvent): void;
  /** Not there on a page that is a modal itself. */
  contactToCamp?(): void;
  gamAdConfig: FooterAdConfig;
}

function Price({ place }: { place: PlaceDetails }) {
  const { type, priceLow, priceHigh, registeredPrice, unregisteredPrice } = place;
  if (type !== 'dumpStations') return <PricePerNight priceLow={priceLow} priceHigh={priceHigh} />;
  // Guests of a campground mostly pay less there than others.
  const [low, high] = [unregisteredPrice, registeredPrice].sort((a, b) => Number(a) - Number(b));
  return <PricePerNight priceLow={low} priceHigh={high} />;
}

/** The bar below a place's page: its price or the chosen dates, the next step, and an ad. */
export function CampgroundFooterBar({ location, onLayout, contactToCamp, gamAdConfig }: Props) {
  const { isGAMAdLoadFinished, hasGAMAdSpaceFilled, ...gamBannerAdProps } = gamAdConfig;
  const availability = useContext(CampgroundAvailabilityContext);
  const { startReservation, loadingReservation, disableBookings } = useStartReservation();
  const isPrivateBooking = useIsPrivateBooking();
  const offer = getFooterOffer({
    place: location,
    isBookable: isPrivateBooking && !disableBookings,
    hasPricing: useHasPricing(),
    hasDates: Boolean(availability.startDate && availability.endDate),
    isAvailable: availability.isAvailable,
    numberOfSites: availability.numberOfSitesAvailable,
    isCounting: availability.loadingSitesAvailable,
  });
  const actions: Record<FooterAction, (() => unknown) | undefined> = {
    reserve: startReservation,
    contact: contactToCamp,
    showAvailability: availability.showAvailabilityDrawer,
    chooseDates: availability.showDatePickerDrawer,
  };
  const action = offer?.action && actions[offer.action];

  useMountEffect(() => {
    const { id, type, region, bookable, bookingMethod } = location;
    if (type !== 'campgrounds' || !bookable) return;
    AnalyticsService.event('view_item', { item_id: id, item_location_id: region, bookingMethod });
  });

  const isEmpty = !offer && !hasGAMAdSpaceFilled;
  return (
    // Its ad still loads.
    <View style={isEmpty && styles.unseen}>
      <Footer
        onLayout={onLayout}
        applyFooterStyle={false}
        disablePaddingTop={!offer && hasGAMAdSpaceFilled}
        adjustTopPaddingPixels={offer && hasGAMAdSpaceFilled ? -4 : 0}
        adjustBottomPaddingPixels={hasGAMAdSpaceFilled ? -8 : 0}
        Ending={<CampgroundFooterGAMBannerAd gamBannerAdProps={gamBannerAdProps} />}
      >
        {offer && (
          <View.Row alignItems="center" justifyContent="space-between">
            {offer.leftColumn && (
              <View.Column flexShrink>
                {offer.leftColumn === 'dates' ? <CampgroundFooterDates /> : <Price place={location} />}
              </View.Column>
            )}
            {action && (
              <View.Column flex={!offer.leftColumn} marginLeft={offer.leftColumn ? 'base' : 'none'}>
                <FooterButton
                  offer={offer}
                  isInstant={location.type === 'campgrounds' && location.bookingMethod === 'instant'}
                  loading={loadingReservation}
                  onPress={action}
                />
              </View.Column>
            )}
          </View.Row>
        )}
      </Footer>
    </View>
  );
}

const styles = ScaledStyleSheet.create({ unseen: { height: 0, overflow: 'hidden' } });
