export { BookingLabel } from './BookingLabel';
export { PricePerNight } from './PricePerNight';
export { SearchListCard } from './SearchListCard';
export { useListCardHeight } from './useListCardHeight';
