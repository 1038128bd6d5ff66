import { memo, useState } from 'react';
import type { AccessibilityActionEvent } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import Sortable, { useItemContext } from 'react-native-sortables';
import { scheduleOnRN } from 'react-native-worklets';
import { Icon, ScaledStyleSheet, Text, View } from '@/components';
import { isWeb } from '@/utils/platform';

interface Props {
  id: string;
  name?: string | null;
  position?: number;
  onMove(id: string, step: -1 | 1): void;
}

const steps: Record<string, -1 | 1 | undefined> = { ArrowUp: -1, ArrowDown: 1, up: -1, down: 1 };

/** Each row asks for itself: drawing all of them anew would hold up the finger. */
function useIsDragged() {
  const { isActive } = useItemContext();
  const [isDragged, setIsDragged] = useState(false);
  useAnimatedReaction(
    () => isActive.value,
    (isNow, wasBefore) => {
      if (wasBefore !== null && isNow !== wasBefore) scheduleOnRN(setIsDragged, isNow);
    },
    [isActive],
  );
  return isDragged;
}

/** A stop that can be dragged by its handle, or moved by keys and screen readers. */
export const TripOrganizeStopItem = memo(function TripOrganizeStopItem({
  id,
  name,
  position,
  onMove,
}: Props) {
  const isDragged = useIsDragged();
  const Name = isDragged ? Text.BodySemiBold : Text.Body;
  const onKeyDown = (event: { key: string; preventDefault(): void }) => {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    onMove(id, step);
  };
  const onAccessibilityAction = ({ nativeEvent }: AccessibilityActionEvent) => {
    const step = steps[nativeEvent.actionName];
    if (step) onMove(id, step);
  };
  return (
    <View.Column backgroundColor={isDragged ? '$colors-baseNeutral' : '$colors-baseWhite'}>
      <View.Row alignItems="center" gap="base" paddingLeft="mediumLarge">
        <Text.BodyBold style={styles.position}>{position === undefined ? '?' : position + 1}</Text.BodyBold>
        <Name flex textAlign="left" numberOfLines={1}>
          {name}
        </Name>
        <Sortable.Handle>
          <View
            accessible
            role="button"
            aria-label={`Move ${name}`}
            accessibilityActions={[
              { name: 'up', label: 'Move up' },
              { name: 'down', label: 'Move down' },
            ]}
            onAccessibilityAction={onAccessibilityAction}
            {...(isWeb && { tabIndex: 0, onKeyDown })}
            style={[styles.handle, isWeb && styles.takesTouches]}
          >
            <Icon icon="dragHandle" size={20} />
          </View>
        </Sortable.Handle>
      </View.Row>
      <View.Divider />
    </View.Column>
  );
});

const styles = ScaledStyleSheet.create({
  position: { minWidth: '24@ms0.3' },
  handle: { paddingVertical: '@medium', paddingLeft: '@medium', paddingRight: '@mediumLarge' },
  // Else the browser would scroll with the finger.
  takesTouches: { touchAction: 'none', cursor: 'grab' } as object,
});
