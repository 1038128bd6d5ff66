/*
 * Sets pictures side by side under different conditions: a named picture, an empty uri, the name
 * 'offline' and no uri at all. A picture behind a title and two cards follow.
 */
import { Card, Image, ImageBackground, Text, View } from '@/components';
import { Section } from './Section';

/**
 * Shared by the plain image, the background and the card, so a difference between them comes from
 * the component.
 */
const picture = 'illustration_campsite_at_night';

/**
 * The views of fixed height bound the pictures that get no size of their own: 120 for the bare
 * Image and 90 for Card.Image.
 */
export function ImageSection() {
  return (
    <Section title="Pictures and cards">
      <View.Row gap="mediumSmall">
        <Image uri={picture} width={110} height={80} resizeMode="cover" />
        <Image uri="" width={110} height={80} fitPlaceholderToSize />
        <Image uri="offline" width={80} height={80} resizeMode="contain" />
      </View.Row>
      <View style={{ height: 120 }}>
        <Image />
      </View>
      <ImageBackground uri={picture} height={120}>
        <Text.Title fontColor="$colors-baseWhite">On a background</Text.Title>
      </ImageBackground>
      <View.Row gap="medium">
        <Card shadow flex>
          <View style={{ height: 90 }}>
            <Card.Image uri={picture} resizeMode="cover" />
          </View>
          <Card.Info>
            <Text.BodySemiBold>With a shadow</Text.BodySemiBold>
            <Text.BodySmall>12 miles away</Text.BodySmall>
          </Card.Info>
        </Card>
        <Card border flex>
          <Card.Info>
            <Text.BodySemiBold>With a border</Text.BodySemiBold>
            <Text.BodySmall>Free, first come</Text.BodySmall>
          </Card.Info>
        </Card>
      </View.Row>
    </Section>
  );
}
