/*
 * Gives a component two builders of event parameters that stay the same functions while the
 * campground is the same object, so they can serve as hook dependencies. Booking parameters are
 * the campground's plus the stay's, which win where names clash.
 */
import { useMemo } from 'react';
import { getCampgroundEventParams } from '@/utils/campgrounds';

type CampgroundLike = Parameters<typeof getCampgroundEventParams>[0];

/** Builders for the parameters of events about a campground and its bookings. */
export function useAmplitudeEventParams(campground: CampgroundLike) {
  return useMemo(() => {
    const buildCampgroundEventParams = () => getCampgroundEventParams(campground);
    const buildBookingEventParams = (reservationId?: string, checkIn?: string, checkOut?: string) => ({
      ...buildCampgroundEventParams(),
      checkIn,
      checkOut,
      reservationId,
    });
    return { buildCampgroundEventParams, buildBookingEventParams };
  }, [campground]);
}
