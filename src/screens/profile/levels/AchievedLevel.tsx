import { Image, View } from '@/components';
import type { UserLevel } from '@/store/models/resources';
import { AchievedDate } from './AchievedDate';

export const AchievedLevel = ({ levelInfo }: { levelInfo: UserLevel }) => (
  <View.Column alignItems="center" marginBottom="mediumLarge">
    <Image
      uri={levelInfo.imageUrlLarge}
      width={180}
      height={149}
      scaleVertically
      resizeMode="contain"
      accessibilityLabel={levelInfo.name ?? undefined}
    />
    <AchievedDate dateEarned={levelInfo.dateEarned} />
  </View.Column>
);
