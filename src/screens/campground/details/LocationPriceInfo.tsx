import { Text, View } from '@/components';
import { getPriceLines } from './getPriceLines';
import type { PlaceDetails } from './useCampground';

/** What a station asks for; nothing for a campground. */
export function LocationPriceInfo({ location }: { location: PlaceDetails }) {
  const lines = getPriceLines(location);
  if (lines.length === 0) return null;
  const Price = location.type === 'dumpStations' ? Text.BodyBold : Text.BodySemiBold;
  return (
    <View.Column marginBottom="large" gap="small">
      <Text.TitleXSmallSans textAlign="left" accessibilityRole="header">
        PRICE INFO
      </Text.TitleXSmallSans>
      {lines.map(({ price, purpose }) => (
        <Text.Body key={purpose}>
          <Price>{price} </Price>
          {purpose}
        </Text.Body>
      ))}
    </View.Column>
  );
}
