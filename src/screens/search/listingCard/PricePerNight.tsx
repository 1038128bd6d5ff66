/*
 * Turns a low and a high price into one text, such as "$12.50 - $30", and draws it, or draws
 * nothing when there is no text.
 */
import { Text } from '@/components';

/** A decimal text such as "12.50"; a number in a place that was just added here. */
type Price = string | number | null;

export interface PricePerNightProps {
  priceLow?: Price;
  priceHigh?: Price;
}

const FREE = '0.00';
/**
 * Whole amounts lose their decimals: "25.00" becomes "$25", while "12.50" keeps them.
 */
const toDollars = (price: string) => `$${price.replace('.00', '')}`;

/**
 * Numbers get two decimals so that they compare equal to texts: 0 becomes "0.00" and matches FREE.
 */
const toDecimals = (price?: Price) => (typeof price === 'number' ? price.toFixed(2) : price);

export function getPriceText(prices: PricePerNightProps): string | undefined {
  const priceLow = toDecimals(prices.priceLow);
  const priceHigh = toDecimals(prices.priceHigh);
  if (priceLow && priceHigh) {
    // Equal prices show once, or not at all when both are free. In a mixed pair the free end is
    // dropped: "0.00" and "30.00" give "$30".
    if (priceLow === priceHigh) return priceLow === FREE ? undefined : toDollars(priceLow);
    if (priceHigh === FREE) return toDollars(priceLow);
    if (priceLow === FREE) return toDollars(priceHigh);
    return `${toDollars(priceLow)} - ${toDollars(priceHigh)}`;
  }
  const onlyPrice = priceLow || priceHigh;
  return onlyPrice ? toDollars(onlyPrice) : undefined;
}

export function PricePerNight(props: PricePerNightProps) {
  const text = getPriceText(props);
  if (!text) return null;
  return (
    <Text.BodyXSmall>
      <Text.BodySmallSemiBold>{text}</Text.BodySmallSemiBold>
    </Text.BodyXSmall>
  );
}
