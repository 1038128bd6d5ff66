import { Button, Footer, Icon, Image, standardsParser, Text, useInsetsPadding, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useIsTabNavigation } from '@/screens/campground/details/useNavigationPlace';
import { CREATE_QUARVEL_ALERT } from '@/services/links';
import { openURL } from '@/services/urls';

const singleUse = 'Get A Single-Use Alert';
const texts = {
  resume: ['Resume is unavailable, looks like you’ve used all your alerts!', singleUse],
  copy: ['Copy is unavailable, looks like you’ve used all your alerts!', singleUse],
  other: ["Whoops, looks like you've used all your scans!", 'Get A Single Scan'],
};

/** Says that no alert is left for what was asked. */
export function NoScansAvailable() {
  const { unavailableType } = useRouteParams<'NoScansAvailable'>();
  const [title, buttonText] = texts[unavailableType ?? 'other'] ?? texts.other;
  const { top } = useInsetsPadding();
  const aboveTab = useIsTabNavigation();
  useAnimatedHeader({ title: 'The Quarvel Alerts', rightClose: true });
  return (
    <View.Column flex backgroundColor="$colors-baseWhite">
      <View.Column
        alignItems="center"
        marginTop="largeXLarge"
        paddingHorizontal="mediumLarge"
        gap="mediumLarge"
        limitWidthForTablets
        alignSelf="center"
        style={{ paddingTop: top + standardsParser('medium') }}
      >
        <Text.SubHeader>{title}</Text.SubHeader>
        <Image uri="hand_with_phone" width={200} height={200} scaleVertically resizeMode="cover" />
      </View.Column>
      <Footer aboveTab={aboveTab}>
        <Button.Primary id="Get a Scan" fullWidth onPress={() => openURL(CREATE_QUARVEL_ALERT)}>
          <View.Row alignItems="center" gap="base">
            <Text.CtaButton fontColor="$colors-baseWhite">{buttonText}</Text.CtaButton>
            <Icon icon="arrowRight" size={13} tintColor="$colors-baseWhite" />
          </View.Row>
        </Button.Primary>
      </Footer>
    </View.Column>
  );
}
