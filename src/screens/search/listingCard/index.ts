export { BookingLabel } from './BookingLabel';
export type { ListingRecord } from './ListingRecord';
export { PricePerNight } from './PricePerNight';
export { SearchListCard } from './SearchListCard';
export { useListCardHeight } from './useListCardHeight';
