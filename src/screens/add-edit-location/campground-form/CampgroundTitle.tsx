import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Image } from '@/components/image';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { CampgroundCardData, type CampgroundCategory } from './categories';

interface Props {
  category: CampgroundCategory;
  textStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
  onLayout?(event: LayoutChangeEvent): void;
}

/** Picture and name of what is added, at the top of the flow's form screens. */
export function CampgroundTitle({ category, textStyle, onLayout }: Props) {
  const { image, buttonText } = CampgroundCardData[category];
  return (
    <View.Column
      justifyContent="flex-end"
      backgroundColor="$colors-baseNeutral"
      onLayout={onLayout}
      style={styles.block}
    >
      <View style={styles.picture}>
        <Image uri={image} resizeMode="contain" />
      </View>
      <Animated.View style={textStyle}>
        <Text.SubHeader accessibilityRole="header" style={styles.text}>
          {buttonText}
        </Text.SubHeader>
      </Animated.View>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  block: { height: 240 },
  text: { paddingBottom: 16 },
  picture: { position: 'absolute', top: 60, bottom: 60, left: 0, right: 0 },
});
