import type { ImageStyle, StyleProp } from 'react-native';
import { Image, ScaledStyleSheet, ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { partnerTypes } from './partnerTypes';

interface Props {
  partnerType?: string | null;
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
}

function DiscountPartnerStamp({ partnerType, width = 34, height = 36, style }: Props) {
  if (!partnerType) return null;
  return (
    <Image
      uri={partnerType === partnerTypes.PREMIUM_PARTNER ? 'premium_discount_partner' : 'discount_partner'}
      width={width}
      height={height}
      scaleVertically
      resizeMode="cover"
      style={style}
    />
  );
}

const discounts = [
  {
    partnerType: partnerTypes.PREMIUM_PARTNER,
    title: 'Up to 40% Off',
    text: 'Save 40% on your first night (Sun-Thurs, 2-night minimum, holidays excluded), and 10% off all other nights at campgrounds offering a Premium Discount.',
  },
  {
    partnerType: partnerTypes.STANDARD_PARTNER,
    title: '10% Off',
    text: 'Save 10% at campgrounds offering a Standard Discount.',
  },
];

/** What members save at partner campgrounds. */
export function OrvoDiscountsScreen() {
  const [onScroll] = useAnimatedHeader({ title: 'Orvo Discounts', leftBack: true });
  return (
    <ScrollView
      isAnimated
      onScroll={onScroll}
      topInset="header"
      bottomInset="bottom"
      bounces={false}
      topColor="$colors-baseNeutral"
      bottomColor="$colors-baseNeutral"
      testID="orvoDiscountsScreen"
    >
      <View.Column gap="mediumLarge" style={styles.content}>
        <Text.Title textAlign="left" accessibilityRole="header">
          Get Your Orvo Discounts at Hundreds of Campgrounds
        </Text.Title>
        <Text.BodySmall>
          To get your Orvo discount at participating campgrounds, mention your Orvo membership when making a
          reservation and present your Orvo Membership Card (found in your user profile) upon arrival.
        </Text.BodySmall>
        {discounts.map(({ partnerType, title, text }) => (
          <View.Row key={partnerType} gap="medium">
            <DiscountPartnerStamp partnerType={partnerType} width={48} height={48} />
            <View.Column flex gap="small">
              <Text.TitleSmall textAlign="left">{title}</Text.TitleSmall>
              <Text.BodySmall>{text}</Text.BodySmall>
            </View.Column>
          </View.Row>
        ))}
      </View.Column>
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  content: { padding: '@mediumLarge' },
});
