import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/components/button';
import { Icon } from '@/components/icon';
import { Image } from '@/components/image';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { CampgroundCardData, type CampgroundCategory } from './categories';

interface Props {
  category: CampgroundCategory;
  onChosen(category: CampgroundCategory): void;
  style?: StyleProp<ViewStyle>;
}

/** A kind of camping, with the button that adds one. */
export function CampgroundCategoryCard({ category, onChosen, style }: Props) {
  const { image, title, subtitle, buttonText, eventId } = CampgroundCardData[category];
  const navigation = useSafeNavigation();
  const choose = () => {
    onChosen(category);
    navigation.navigate('CampgroundNameAndLocation', { category });
  };
  return (
    <View.Column backgroundColor="$colors-baseWhite" style={[styles.card, style]}>
      <View.Column backgroundColor="$colors-baseNeutral" style={styles.pictureArea}>
        <View style={styles.picture}>
          <Image uri={image} resizeMode="contain" />
        </View>
      </View.Column>
      <View.Column style={styles.text}>
        <Text.Body marginBottom="medium">
          <Text.BodySemiBold>{title}</Text.BodySemiBold> {subtitle}
        </Text.Body>
        <Button.Primary id={category} eventID={eventId} onPress={choose}>
          <View.Row alignItems="center" justifyContent="center" style={styles.label}>
            <Text.CtaButton fontColor="$colors-baseWhite">{buttonText}</Text.CtaButton>
            <Icon icon="arrowRight" tintColor="$colors-baseWhite" />
          </View.Row>
        </Button.Primary>
      </View.Column>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    borderRadius: '@borderRadiusLarge',
    borderWidth: 1,
    borderColor: '$colors-baseGrayLight',
    overflow: 'hidden',
  },
  // In design units these would leave the button no room on wide screens.
  text: { padding: 16 },
  label: { gap: 8 },
  pictureArea: { height: 150 },
  picture: { position: 'absolute', top: 20, bottom: 20, left: 0, right: 0 },
});
