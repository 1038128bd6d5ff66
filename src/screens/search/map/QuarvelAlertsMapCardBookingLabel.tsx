import { useEffect } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { quarvelAlertsMapCardBannerView } from '@/services/analytics/eventNames';
import type { ListingRecord } from '../listingCard';
import { BookingLabel, type BookingLabelProps } from '../listingCard/BookingLabel';

/** Reports that it was seen. */
export function QuarvelAlertsMapCardBookingLabel({
  campground,
  ...labelProps
}: BookingLabelProps & { campground: ListingRecord }) {
  useEffect(() => {
    const { name: campgroundName, pinType } = campground;
    AnalyticsService.event(quarvelAlertsMapCardBannerView, { campgroundName, pinType });
  }, [campground]);
  return <BookingLabel {...labelProps} />;
}
