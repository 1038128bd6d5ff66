import { type ReactNode, useState } from 'react';
import { EventedTouchableOpacity, Icon, iconHitSlop, Text, View } from '@/components';

interface Props {
  id: string;
  title?: string;
  subtitle?: string;
  renderDetails(): ReactNode;
}

/** A warning in one line; its details show when asked for. */
export function ToggleAlert({
  id,
  title = 'Warning Alerts in Effect',
  subtitle = 'There is a warning in effect',
  renderDetails,
}: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const toggleID = `${id}_toggle_details`;
  return (
    <View.Row gap="mediumSmall">
      <Icon icon="alertBell" tintColor="$colors-interactionErrorRed" size="mediumLarge" />
      <View.Column flex gap="small">
        <View.Row alignItems="center" gap="base">
          <Text.TitleXSmallSans flex textAlign="left">
            {title}
          </Text.TitleXSmallSans>
          <EventedTouchableOpacity
            eventID={toggleID}
            testID={toggleID}
            accessibilityLabel={isExpanded ? 'Hide details' : 'Show details'}
            accessibilityState={{ expanded: isExpanded }}
            hitSlop={iconHitSlop}
            onPress={() => setIsExpanded(!isExpanded)}
          >
            <Icon icon={isExpanded ? 'chevronUp' : 'chevronDown'} />
          </EventedTouchableOpacity>
        </View.Row>
        {isExpanded ? renderDetails() : <Text.BodySmall>{subtitle}</Text.BodySmall>}
      </View.Column>
    </View.Row>
  );
}
