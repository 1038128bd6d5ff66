import type { LayoutChangeEvent } from 'react-native';
import { EventedTouchableOpacity, Icon, Text, View } from '@/components';

interface Props {
  onTitleLayout(event: LayoutChangeEvent): void;
  showSortOptions(): void;
}

export const OrvoTripsContentHeader = ({ onTitleLayout, showSortOptions }: Props) => (
  <View.Row
    alignItems="center"
    justifyContent="space-between"
    paddingHorizontal="mediumLarge"
    paddingTop="mediumLarge"
    paddingBottom="medium"
    onLayout={onTitleLayout}
  >
    <Text.SubHeader accessibilityRole="header">My Trips</Text.SubHeader>
    <EventedTouchableOpacity id="sort_trips" eventID="sort_trips" onPress={showSortOptions}>
      <View.Row alignItems="center" gap="small">
        <Text.BodySemiBold>Sort</Text.BodySemiBold>
        <Icon icon="chevronDown" size="mediumSmall" />
      </View.Row>
    </EventedTouchableOpacity>
  </View.Row>
);
