import { Image, moderateScale, ScaledStyleSheet, Text, View } from '@/components';
import type { Badge as BadgeRecord } from '@/store/models/resources';
import { getBadgeFill } from './progress';
import { TimesCircle } from './TimesCircle';

function ProgressBar({ level, nextLevel, total }: { level: number; nextLevel: number; total: number }) {
  return (
    <View.Row alignItems="center" justifyContent="space-between" marginTop="base" style={styles.bar}>
      <View style={[styles.fill, { width: `${getBadgeFill(total, nextLevel)}%` }]} />
      <Text.BodySmallBold marginLeft="base">{level}</Text.BodySmallBold>
      <Text.BodySmallBold marginRight="base">{nextLevel}</Text.BodySmallBold>
    </View.Row>
  );
}

/** One badge and the way to its next level. */
export function Badge({ badge }: { badge: BadgeRecord }) {
  const { imageUrl, title, description, level, nextLevel, total } = badge;
  if (!imageUrl) return null;
  return (
    <View.Column alignItems="center" limitWidthForTablets marginBottom="large">
      <View style={{ opacity: level === 0 ? 0.3 : 1 }}>
        <Image uri={imageUrl} width={132} height={130} scaleVertically resizeMode="contain" />
        <TimesCircle level={level ?? 0} diameter={moderateScale(42, 0.3)} />
      </View>
      <Text.TitleSmall marginTop="base">{title}</Text.TitleSmall>
      {level && nextLevel ? <ProgressBar level={level} nextLevel={nextLevel} total={total ?? 0} /> : null}
      <Text.Body textAlign="center" marginTop="base">
        {description}
      </Text.Body>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  bar: {
    width: '151@vs',
    height: '28@vs',
    // No padding: phones would take the fill's share from what it leaves.
    borderWidth: 1,
    borderColor: '$colors-black',
    borderRadius: '@borderRadiusSmall',
    backgroundColor: '$colors-baseWhite',
    overflow: 'hidden',
  },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: '$colors-accentsGold' },
});
