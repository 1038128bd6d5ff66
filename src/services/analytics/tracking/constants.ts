/** Stands in the product-analytics tables for a name that must not be sent. */
export const DEV_TRACKING_EVENT_DO_NOT_SEND = 'DEV_TRACKING_EVENT_DO_NOT_SEND';
