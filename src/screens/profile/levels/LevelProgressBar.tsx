import { Image, ScaledStyleSheet, Text, View } from '@/components';
import type { UserLevelInfo } from '@/store/models/resources';
import { getLevelFill } from './progress';

/** How much is done between the user's level and the next one. */
export function LevelProgressBar({ userLevelInfo }: { userLevelInfo: Partial<UserLevelInfo> }) {
  const { contributions, currentLevel, nextLevel } = userLevelInfo;
  const total = contributions?.total ?? 0;
  const target = nextLevel?.contributions;
  const fill = {
    width: `${getLevelFill(total, target)}%`,
    backgroundColor: currentLevel?.color ?? undefined,
  } as const;
  return (
    <View.Row alignSelf="center" marginVertical="medium" style={styles.row}>
      <View style={styles.bar}>
        {total === 0 ? (
          <View.Column flex justifyContent="center" style={styles.zero}>
            <Text.BodyBold textAlign="left">0</Text.BodyBold>
          </View.Column>
        ) : (
          <View.Column alignItems="flex-end" justifyContent="center" style={[styles.fill, fill]}>
            <Text.BodyBold fontColor="$colors-baseWhite">{total}</Text.BodyBold>
          </View.Column>
        )}
      </View>
      <View style={styles.current}>
        <Image uri={currentLevel?.imageUrlSmall} width={60} height={69} resizeMode="contain" />
      </View>
      <View.Column alignItems="center" style={styles.next}>
        <Image uri={nextLevel?.imageUrlSmall} width={60} height={69} resizeMode="contain" />
        <Text.BodyXSmall textAlign="center">{`${target ?? ''}\nContributions`}</Text.BodyXSmall>
        <Text.BodyXSmallBold textAlign="center">{nextLevel?.name}</Text.BodyXSmallBold>
      </View.Column>
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  row: { width: '338@ms0.8', paddingTop: '16@ms0.8', maxWidth: '100%' },
  bar: {
    width: '227@ms0.8',
    // Narrow phones have less room than the row asks for.
    flexShrink: 1,
    height: '40@ms0.8',
    marginLeft: '30@ms0.8',
    borderWidth: 1,
    borderColor: '$colors-baseGrayLight',
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-baseWhite',
    overflow: 'hidden',
  },
  fill: { height: '100%', paddingRight: '@base' },
  // Past the picture over the end of the bar.
  zero: { paddingLeft: '40@ms0.8' },
  current: { position: 'absolute', left: 0, top: 0 },
  next: { marginTop: '-16@ms0.8', marginLeft: '@small' },
});
