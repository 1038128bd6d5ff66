import { Button, Icon, Image, Text, View } from '@/components';
import { useCampground } from '@/screens/campground/details/useCampground';
import { useFieldReportCheck } from './useFieldReportCheck';
import { useOpenFieldReport } from './useOpenFieldReport';

/** Asks a camper who is at this campground to tell others about it. */
export function CampgroundFieldReport() {
  const campground = useCampground();
  const { checkShowFieldReportOnCampground } = useFieldReportCheck();
  const openFieldReport = useOpenFieldReport();
  const { id } = campground;
  if (!id || !checkShowFieldReportOnCampground(campground)) return null;
  return (
    <View.Row
      gap="medium"
      padding="medium"
      borderRadius="borderRadiusLarge"
      backgroundColor="$colors-baseNeutral"
    >
      <Image uri="field_report_badge" width={45} height={45} scaleVertically />
      <View.Column flex={1} gap="base">
        <Text.TitleSmall textAlign="left" accessibilityRole="header">
          Help other campers stay connected.
        </Text.TitleSmall>
        <Text.Body>
          Answer a few questions and do a quick speed test with our campground field report and earn a field
          report badge!
        </Text.Body>
        <Button.Unstyled eventID="field_report_from_campground" onPress={() => openFieldReport(id)}>
          <View.Row alignItems="center" gap="base" alignSelf="flex-start">
            <Text.CtaButton fontColor="$colors-interactionPrimary">Start a Field Report</Text.CtaButton>
            <Icon icon="arrowRight" size="mediumSmall" tintColor="$colors-interactionPrimary" />
          </View.Row>
        </Button.Unstyled>
      </View.Column>
    </View.Row>
  );
}
