import type { PlaceDetails } from './useCampground';

/** A price as a text of dollars, with cents only where there are any; nothing for no price. */
export function formatPrice(price: string | number | null | undefined): string {
  const value = Number(price ?? 0);
  if (!Number.isFinite(value) || value === 0) return '';
  return `$${Number.isInteger(value) ? value : value.toFixed(2)}`;
}

interface PriceLine {
  price: string;
  purpose: string;
}

export function getPriceLines(location: PlaceDetails): PriceLine[] {
  if (location.type === 'dumpStations') {
    return [
      { price: formatPrice(location.registeredPrice), purpose: 'for Guests' },
      { price: formatPrice(location.unregisteredPrice), purpose: 'for Unregistered Guests' },
    ].filter(({ price }) => price);
  }
  if (location.type !== 'waterStations') return [];
  const range = [location.priceLow, location.priceHigh].map(formatPrice).filter(Boolean);
  return range.length > 0 ? [{ price: range.join(' - '), purpose: 'fee' }] : [];
}
