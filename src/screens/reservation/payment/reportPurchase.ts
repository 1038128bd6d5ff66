import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { reservationCompleteEvent } from '@/services/analytics/eventNames';
import { selectCampgrounds, selectReservationItems, selectReservations } from '@/store/models/selectors';
import type { AppThunk } from '@/store/types';
import { getCampgroundEventParams } from '@/utils/campgrounds';
import type { Booking } from './bookings';

const toText = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

export const reportPurchase =
  ({ id, campgroundId = '' }: Booking): AppThunk<void> =>
  (_, getState) => {
    const { subtotal, startDate, endDate } = selectReservations(getState())?.[id] ?? {};
    const items = Object.values(selectReservationItems(getState()) ?? {});
    const tax = items.find(({ reservationId, category }) => reservationId === id && category === 'tax');
    AnalyticsService.event('ecommerce_purchase', {
      transaction_id: id,
      tax: tax?.amount ?? '0',
      value: subtotal,
    });
    AnalyticsService.event(reservationCompleteEvent, {
      ...getCampgroundEventParams(selectCampgrounds(getState())?.[campgroundId]),
      checkIn: startDate ?? undefined,
      checkOut: endDate ?? undefined,
      reservationId: id,
      subtotal: toText(subtotal),
    });
  };
