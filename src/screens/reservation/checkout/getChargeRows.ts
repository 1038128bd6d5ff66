import type { ReservationItem } from '@/store/models/resources';

export type ItemsByCategory = Record<string, ReservationItem[] | undefined>;

const first = ['rateCharge', 'additionalCharge', 'discount', 'bookingFee', 'bookingFeeDiscount'];
const last = ['tax'];

/** All charges in their order: those of categories that the app doesn't know stand before the taxes. */
export function getChargeRows(items: ItemsByCategory = {}): ReservationItem[] {
  const others = Object.keys(items).filter(
    (category) => !first.includes(category) && !last.includes(category),
  );
  return [...first, ...others, ...last].flatMap((category) => items[category] ?? []);
}
