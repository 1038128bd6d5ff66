/*
 * Shows a few icons in different sizes, tints and press states, then each key of QuarvelIconKeys
 * in a grid. A cell takes a quarter of the width, which makes four columns, and a long name is cut
 * to one line. A key added to that list appears here without a change.
 */
import { Icon, QuarvelIconKeys, Text, View } from '@/components';
import { Section } from './Section';

export function IconSection() {
  return (
    <Section title="Icons">
      <View.Row alignItems="center" gap="mediumLarge">
        <Icon icon="heart" size="mediumLarge" eventID="gallery_icon" onPress={() => undefined} />
        <Icon icon="heart" size="mediumLarge" disabled onPress={() => undefined} />
        <Icon icon="tent" size="large" tintColor="$colors-interactionPrimary" />
        <Icon icon="alertBell" size={56} tintColor="$colors-baseTerracotta" />
      </View.Row>
      <View.Row flexWrap="wrap">
        {QuarvelIconKeys.map((key) => (
          <View.Column key={key} alignItems="center" paddingVertical="base" style={{ width: '25%' }}>
            <Icon icon={key} size="mediumLarge" />
            <Text.BodyTiny numberOfLines={1} marginTop="small">
              {key}
            </Text.BodyTiny>
          </View.Column>
        ))}
      </View.Row>
    </Section>
  );
}
