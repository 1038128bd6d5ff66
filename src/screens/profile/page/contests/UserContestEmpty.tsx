/*
 * Fills the contest section when there are no contests, with a picture, a short text and a link.
 * The link calls onLearnMore without arguments: the handler from UserContests takes an optional
 * contest, and would mistake the press event for one if it were passed through.
 */
import {
  Button,
  Card,
  Icon,
  ImageBackground,
  ScaledStyleSheet,
  Text,
  useComponentDimensions,
  View,
} from '@/components';
import { DeviceService } from '@/services/DeviceService';

/** Invites to take part. */
export function UserContestEmpty({ onLearnMore }: { onLearnMore(): void }) {
  const [{ width }, onLayout] = useComponentDimensions();
  // Follows the measured width of the card, so the picture keeps its proportions: 340 wide gives
  // 153 on a phone, 700 wide gives 210 on a tablet.
  const height = width * (DeviceService.isTablet() ? 0.3 : 0.45);
  return (
    <Card border onLayout={onLayout} style={styles.card}>
      <ImageBackground uri="contest_background_card" style={{ width, height }}>
        <Text.SubHeader fontColor="$colors-baseWhite">Explorer Contest</Text.SubHeader>
      </ImageBackground>
      <View.Column alignItems="flex-start" padding="medium">
        <Text.Body textAlign="left">{'Review campgrounds,\nwin gear.'}</Text.Body>
        <Button.Unstyled
          id="contest_learn_more"
          eventID="contest_learn_more"
          onPress={() => onLearnMore()}
          style={styles.link}
        >
          <View.Row alignItems="center" gap="base">
            <Text.CtaAction fontColor="$colors-interactionPrimary">Learn More</Text.CtaAction>
            <Icon icon="arrowRight" size="mediumSmall" tintColor="$colors-interactionPrimary" />
          </View.Row>
        </Button.Unstyled>
      </View.Column>
    </Card>
  );
}

const styles = ScaledStyleSheet.create({
  card: { overflow: 'hidden' },
  link: { paddingHorizontal: 0 },
});
