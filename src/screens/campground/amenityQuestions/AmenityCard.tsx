import { Card } from '@/components/card';
import { Icon, type IconKey } from '@/components/icon';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';

export interface AmenityCardProps {
  icon?: string;
  width: number;
  height: number;
  question?: string;
}

export function AmenityCard({ icon, width, height, question }: AmenityCardProps) {
  return (
    <Card
      shadow
      borderRadius="borderRadiusLarge"
      backgroundColor="$colors-baseWhite"
      style={{ width, height }}
    >
      <View style={styles.picture}>
        <Icon icon={icon as IconKey} size={118} />
      </View>
      <View style={styles.question}>
        {question ? (
          <Text.BodyLarge textAlign="center" allowFontScaling={false}>
            {question}
          </Text.BodyLarge>
        ) : null}
      </View>
    </Card>
  );
}

const styles = ScaledStyleSheet.create({
  picture: {
    height: '52%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$colors-baseNeutral',
    borderTopLeftRadius: '@borderRadiusLarge',
    borderTopRightRadius: '@borderRadiusLarge',
  },
  question: { height: '48%', padding: '@mediumLarge', alignItems: 'center', justifyContent: 'center' },
});
