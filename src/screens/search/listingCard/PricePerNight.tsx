import { Text } from '@/components';

type Price = string | null;

export interface PricePerNightProps {
  /** Decimal texts such as "12.50". */
  priceLow?: Price;
  priceHigh?: Price;
}

const FREE = '0.00';
const toDollars = (price: string) => `$${price.replace('.00', '')}`;

export function getPriceText({ priceLow, priceHigh }: PricePerNightProps): string | undefined {
  if (priceLow && priceHigh) {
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
