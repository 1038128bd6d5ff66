/*
 * Draws a swatch for each theme colour and a bar for each spacing standard, straight from the
 * theme's own objects, so additions there appear here. Swatches are 31% wide, so three fill 93% of
 * a row and leave the rest for the gaps. A bar is as wide as standardsParser makes its name.
 */
import { type ColorName, colors, spacingStandards, standardsParser, Text, View } from '@/components';
import { Section } from './Section';

export function ThemeSection() {
  return (
    <Section title="Colours and spacing">
      <View.Row flexWrap="wrap" gap="base">
        {(Object.keys(colors) as ColorName[]).map((name) => (
          <View.Column key={name} style={{ width: '31%' }}>
            <View
              style={{
                height: 36,
                borderRadius: 6,
                borderWidth: 1,
                borderColor: colors.baseTint,
                backgroundColor: colors[name],
              }}
            />
            <Text.BodyTiny numberOfLines={1}>{name}</Text.BodyTiny>
          </View.Column>
        ))}
      </View.Row>
      {Object.keys(spacingStandards).map((name) => (
        <View.Row key={name} alignItems="center" gap="base">
          <View
            style={{ width: standardsParser(name), height: 8, backgroundColor: colors.interactionPrimary }}
          />
          <Text.BodyXSmall>{name}</Text.BodyXSmall>
        </View.Row>
      ))}
    </Section>
  );
}
