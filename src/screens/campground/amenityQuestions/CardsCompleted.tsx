/*
 * Shows a success picture above two centred lines of text, worded by the caller. AmenitySelection
 * puts it in place of the cards when none is left.
 */
import { Image } from '@/components/image';
import { Text } from '@/components/text';
import { View } from '@/components/view';

export const CardsCompleted = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View.Column flex alignItems="center" justifyContent="center">
    <Image uri="amenity_success" width={275} height={275} scaleVertically marginBottom="large" />
    <Text.BodyLarge textAlign="center">{title}</Text.BodyLarge>
    <Text.BodyLarge textAlign="center">{subtitle}</Text.BodyLarge>
  </View.Column>
);
