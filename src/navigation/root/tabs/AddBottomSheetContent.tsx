import { getYear } from 'date-fns/getYear';
import { SheetTitle } from '@/components/bottomSheet';
import { Button } from '@/components/button';
import { useMountEffect } from '@/components/hooks';
import { Icon } from '@/components/icon';
import { Image } from '@/components/image';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { ADD_BOTTOM_SHEET_NAV_LIST } from '@/navigation/constants';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { appDrawerView } from '@/services/analytics/eventNames';
import { AddBottomSheetNavListItem } from './AddBottomSheetNavListItem';

interface Props {
  handleNavigation(route: string): void;
  onClose(): void;
}

export function AddBottomSheetContent({ handleNavigation, onClose }: Props) {
  useMountEffect(() => AnalyticsService.event(appDrawerView, { drawerName: 'Add' }));
  return (
    <View.Column>
      <SheetTitle title="Add to the Community" closeID="add_bottom_sheet_close_button" onClose={onClose} />
      <View.Column paddingBottom="medium" paddingHorizontal="medium">
        {ADD_BOTTOM_SHEET_NAV_LIST.map((choice) => (
          <View.Column key={choice.route} marginTop="medium">
            <AddBottomSheetNavListItem {...choice} onClick={handleNavigation} />
          </View.Column>
        ))}
        <Text.Body textAlign="center" marginTop="mediumLarge">
          The Quarvel has the most reviews because of campers like you.
        </Text.Body>
        <View.Divider marginVertical="largeSmall" />
        <View.Row justifyContent="space-between" alignItems="center">
          <View.Column flexShrink alignItems="flex-start">
            <Text.Title>{getYear(new Date())} Explorer Giveaway</Text.Title>
            <Text.BodySmall marginTop="small">Review Campgrounds. Win Prizes.</Text.BodySmall>
            <Button.Unstyled
              eventID="add_bottom_sheet_nav_button"
              onPress={() => handleNavigation('Contests')}
            >
              <View.Row alignItems="center">
                <Text.CtaButton fontColor="$colors-interactionPrimary" marginRight="base">
                  Win Gear
                </Text.CtaButton>
                <Icon icon="arrowRight" tintColor="$colors-interactionPrimary" />
              </View.Row>
            </Button.Unstyled>
          </View.Column>
          <Image uri="pin_dispersed" width={50} height={50} resizeMode="contain" />
        </View.Row>
      </View.Column>
    </View.Column>
  );
}
