import { useEffect } from 'react';
import type { ListedPlace } from '@/map/search/listedPlace';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { quarvelAlertsMapCardBannerView } from '@/services/analytics/eventNames';
import { BookingLabel, type BookingLabelProps } from '../listingCard/BookingLabel';

/** Reports that it was seen. */
export function QuarvelAlertsMapCardBookingLabel({
  campground,
  ...labelProps
}: BookingLabelProps & { campground: ListedPlace }) {
  useEffect(() => {
    const { name: campgroundName, pinType } = campground;
    AnalyticsService.event(quarvelAlertsMapCardBannerView, { campgroundName, pinType });
  }, [campground]);
  return <BookingLabel {...labelProps} />;
}
