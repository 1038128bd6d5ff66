import { reservationGuestInfoDoneEvent, reservationPaymentDoneEvent } from '@/services/analytics/eventNames';

/** Titles of the steps by name. */
export const CHECKOUT_STEP_TITLES: Record<string, string | undefined> = {
  datesAndSiteType: 'Select date and site',
  guests: 'Guest details',
  vehicleInformation: 'Vehicle details',
  checkout: 'Confirm and Pay',
  paymentInfo: 'Add payment',
};

/** What is reported when a camper goes on from a step. */
export const CHECKOUT_NEXT_PRESS_EVENTS: Record<string, string | undefined> = {
  guests: reservationGuestInfoDoneEvent,
  paymentInfo: reservationPaymentDoneEvent,
};
