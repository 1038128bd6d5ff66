/*
 * Reports a completed purchase as two analytics events, one with the amounts and one with the
 * details of the booking. The campground comes from the last render, the tax from the store at the
 * time of the call.
 */
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { reservationCompleteEvent } from '@/services/analytics/eventNames';
import { useAmplitudeEventParams } from '@/services/analytics/tracking/useAmplitudeEventParams';
import type { Reservation } from '@/store/models/resources';
import { useAppSelector, useAppStore } from '@/store/react';
import {
  selectDisplayedReservationCampground,
  selectReservationItemsByDisplayedReservationId,
} from '../displayedReservation';

/**
 * Keeps a missing value missing instead of sending the word "undefined"; 0 still becomes "0".
 */
const toText = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

export function useReportPurchase() {
  const { getState } = useAppStore();
  const { buildBookingEventParams } = useAmplitudeEventParams(
    useAppSelector(selectDisplayedReservationCampground),
  );
  return ({ id, subtotal, startDate, endDate }: Reservation) => {
    // Takes the first tax item alone; without any, the event says "0".
    const [tax] = selectReservationItemsByDisplayedReservationId(getState())?.tax ?? [];
    AnalyticsService.event('ecommerce_purchase', {
      transaction_id: id,
      tax: tax?.amount ?? '0',
      value: subtotal,
    });
    AnalyticsService.event(reservationCompleteEvent, {
      ...buildBookingEventParams(id, startDate ?? undefined, endDate ?? undefined),
      subtotal: toText(subtotal),
    });
  };
}
