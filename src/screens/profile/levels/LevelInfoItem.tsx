import type { TextStyle } from 'react-native';
import { Image, Text, View } from '@/components';
import type { UserLevel } from '@/store/models/resources';

const balancedInBrowsers = { textWrap: 'balance' } as TextStyle;

export const LevelInfoItem = ({ levelItem }: { levelItem: UserLevel }) => (
  <View.Column alignItems="center" marginBottom="large">
    <Image
      uri={levelItem.imageUrlMedium}
      width={133}
      height={116}
      scaleVertically
      resizeMode="contain"
      accessibilityLabel={levelItem.name ?? undefined}
    />
    <Text.Body
      textAlign="center"
      marginTop="base"
      maxWidth="450@s"
      textBreakStrategy="balanced"
      style={balancedInBrowsers}
    >
      {levelItem.description}
    </Text.Body>
  </View.Column>
);
