import { ScaledStyleSheet, Text, View } from '@/components';
import type { AccommodationOption } from './AccommodationOption';

/** Answers to yes-or-no questions are left out, as are others with such letters in them. */
const isShown = ({ value }: { value: string }) => !/yes|no/i.test(value);

export function AccommodationCardDetails({ description, amenities = [] }: AccommodationOption) {
  return (
    <View.Column marginBottom="base">
      {description ? <Text.BodyXSmall marginBottom="base">{description}</Text.BodyXSmall> : null}
      <View.Row flexWrap="wrap">
        {amenities.filter(isShown).map(({ name, value }) => (
          <View.Column key={name} paddingRight="base" marginBottom="base" style={styles.amenity}>
            <Text.BodyTinyBold>{name}</Text.BodyTinyBold>
            <Text.BodySmall>{value}</Text.BodySmall>
          </View.Column>
        ))}
      </View.Row>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ amenity: { maxWidth: '33.3%' } });
