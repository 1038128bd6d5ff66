import { LinearGradient } from 'expo-linear-gradient';
import { gradients, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { type DiscountInput, getDiscountOffer, type TextRun } from './getDiscountOffer';
import { OfferTerms } from './OfferTerms';

function MemberBadge() {
  return (
    <LinearGradient {...gradients.orvo} style={styles.badge}>
      <Icon icon="quarvel" size="mediumLarge" tintColor="$colors-baseWhite" />
      <Icon icon="orvo" size="mediumSmall" tintColor="$colors-baseWhite" />
    </LinearGradient>
  );
}

const Paragraph = ({ runs }: { runs: TextRun[] }) => (
  <Text.Body>
    {runs.map(({ text, isBold }, index) =>
      isBold ? <Text.BodySemiBold key={index}>{text}</Text.BodySemiBold> : text,
    )}
  </Text.Body>
);

/** What members save at this campground: a coupon to cut out. */
export function OrvoDiscountBanner(props: DiscountInput) {
  const { header, body } = getDiscountOffer(props);
  return (
    <View.Column gap="small" style={styles.coupon}>
      <View.Row justifyContent="center">
        <Icon icon="scissors" size="base" />
      </View.Row>
      <View.Row gap="medium" style={styles.box}>
        <MemberBadge />
        <View.Column flex gap="small">
          <Text.Title textAlign="left">{header}</Text.Title>
          {body ? <Paragraph runs={body} /> : <OfferTerms />}
        </View.Column>
      </View.Row>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  coupon: { marginBottom: '@mediumLarge' },
  box: {
    padding: '@medium',
    borderWidth: '@borderWidth',
    borderStyle: 'dashed',
    borderColor: '$colors-baseTerracotta',
    borderRadius: '@borderRadiusLarge',
  },
  badge: {
    width: '56@vs',
    height: '56@vs',
    borderRadius: '28@vs',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingBottom: '16@vs',
  },
});
