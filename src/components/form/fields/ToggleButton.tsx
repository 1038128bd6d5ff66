import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/components/icon';
import { Text } from '@/components/text';
import { touchableStandards } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View } from '@/components/view';

export interface ToggleButtonProps {
  id: string;
  title: string;
  isShowingDetails?: boolean;
  /** Turns the chevron. */
  active?: boolean;
  toggleDetails(): void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ToggleButton({
  id,
  title,
  isShowingDetails,
  active,
  toggleDetails,
  containerStyle,
}: ToggleButtonProps) {
  return (
    <EventedTouchableOpacity
      activeOpacity={touchableStandards.baseTouchableOpacity}
      testID={`${id}_toggle_details`}
      eventID={`${id}_toggle_details`}
      aria-expanded={Boolean(isShowingDetails)}
      onPress={toggleDetails}
      style={containerStyle}
    >
      <View.Row alignItems="center">
        <Text.CtaAction marginRight="base" fontColor="$colors-interactionPrimary">
          {title}
        </Text.CtaAction>
        <Icon
          icon={active ? 'chevronRight' : 'chevronDown'}
          tintColor="$colors-interactionPrimary"
          size="mediumSmall"
          testID="view_details_chevron"
        />
      </View.Row>
    </EventedTouchableOpacity>
  );
}
