import { memo } from 'react';
import { Icon, ScaledStyleSheet, Text, View } from '@/components';

interface Props {
  id: string;
  name?: string | null;
  place?: string;
  position?: number;
  isLocked: boolean;
  onToggle(id: string): void;
}

/** A stop that can be locked in its place. */
export const TripRebuildStopItem = memo(function TripRebuildStopItem({
  id,
  name,
  place,
  position,
  isLocked,
  onToggle,
}: Props) {
  return (
    <View.Row alignItems="center" gap="base" paddingVertical="mediumSmall" paddingHorizontal="mediumLarge">
      <Text.BodyBold style={styles.position}>{position === undefined ? '?' : position + 1}</Text.BodyBold>
      <View.Column flex>
        <Text.BodySemiBold textAlign="left" numberOfLines={1}>
          {name}
        </Text.BodySemiBold>
        {place && (
          <Text.BodySmall textAlign="left" fontColor="$colors-baseGray">
            {place}
          </Text.BodySmall>
        )}
      </View.Column>
      <Icon
        icon={isLocked ? 'lockFilled' : 'unlockFilled'}
        size="mediumSmall"
        tintColor={isLocked ? '$colors-interactionActive' : undefined}
        testID="lock-trip-stop"
        accessibilityLabel={`${isLocked ? 'Unlock' : 'Lock'} ${name}`}
        containerStyle={styles.badge}
        onPress={() => onToggle(id)}
      />
    </View.Row>
  );
});

const styles = ScaledStyleSheet.create({
  position: { minWidth: '24@ms0.3' },
  badge: {
    width: '40@ms0.3',
    height: '40@ms0.3',
    borderRadius: '20@ms0.3',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$colors-baseNeutral',
  },
});
