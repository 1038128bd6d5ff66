/*
 * Provides the frame shared by the cards of stops and fuel stations, a name cut to one line with
 * details and buttons below, and the line that marks a station as fit for big rigs. The minimum
 * height is that of a campground card, the same distance by which `RecalculateRouteToast` slides
 * up.
 */
import type { ReactNode } from 'react';
import { Card, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { CAMPGROUND_CARD_HEIGHT } from '@/map/carousel';

interface Props {
  name?: string | null;
  children?: ReactNode;
}

/** A card over the trip's map for what has no page of its own. */
export const TripMapCard = ({ name, children }: Props) => (
  <Card shadow style={styles.card}>
    <Text.TitleXSmall textAlign="left" numberOfLines={1} applyAndroidLineHeightFix>
      {name}
    </Text.TitleXSmall>
    {children}
  </Card>
);

export const BigRigLine = () => (
  <View.Row alignItems="center" gap="base">
    <View.Column alignItems="center" justifyContent="center" style={styles.disc}>
      <Icon icon="check" size="base" tintColor="$colors-baseWhite" />
    </View.Column>
    <Text.BodyXSmall>Big Rig Friendly</Text.BodyXSmall>
  </View.Row>
);

/**
 * The disc's radius is half its side, 8 of 16, which makes the square a circle; all three values
 * need the same scaling to keep it round.
 */
const styles = ScaledStyleSheet.create({
  card: {
    minHeight: CAMPGROUND_CARD_HEIGHT,
    width: '100%',
    paddingVertical: '@mediumSmall',
    paddingHorizontal: '@medium',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: '@base',
  },
  disc: {
    width: '16@vs',
    height: '16@vs',
    borderRadius: '8@vs',
    backgroundColor: '$colors-baseBrown',
  },
});
